import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useDebounce } from '@/components/hooks/useDebounce';
import { useFocus } from '@/components/hooks/useFocus';
import { Feature } from '@/navigation/params/deposit';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { keyboard } from '@/platform/keyboard';

export const PIN_LENGTH = 6;

/** A field cannot take the focus until the loader or sheet over it has gone. */
const FOCUS_DELAY_MS = 150;

/** What the screens that ask for six digits share. The digits live nowhere but here. */
export function usePinEntry(onComplete: (digits: string) => void) {
  const navigation = useAppNavigation();
  const field = useRef<TextInput>(null);
  const toast = useRef<AlertMessageHandle>(null);
  const [digits, setDigits] = useState('');
  const [error, setError] = useState('');

  const focus = useDebounce(() => {
    if (navigation.isFocused()) field.current?.focus();
  }, FOCUS_DELAY_MS);
  useFocus(focus);

  function closeKeyboard() {
    focus.cancel();
    keyboard.dismiss();
  }

  function change(typed: string) {
    setDigits(typed);
    setError('');
    if (typed.length < PIN_LENGTH) return;
    closeKeyboard();
    onComplete(typed);
  }

  function restart(message = '') {
    setDigits('');
    setError(message);
    focus();
  }

  const showError = (message: string) => toast.current?.showAlert({ message, imageType: 'Error' });

  return {
    cells: { ref: field, value: digits, error, onTextChange: change },
    toast,
    isComplete: digits.length === PIN_LENGTH,
    focus: () => focus(),
    closeKeyboard,
    clear: () => setDigits(''),
    setError,
    restart,
    showError,
    openLockScreen: () => navigation.replace('DepositPinLockScreen', { isTooManyRequest: true }),
    resetForgottenPin: () =>
      navigation.push('DepositPinSetupScreen', {
        feature: Feature.FORGOT_PIN,
        onSuccessListener(message) {
          // Digits and a count of tries left here belong to the old PIN.
          restart();
          toast.current?.showAlert({ message, imageType: 'Success' });
        },
      }),
  };
}
