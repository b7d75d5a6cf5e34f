import { useState } from 'react';
import { ButtonText } from '@/components/buttons/ButtonText';
import { useCountDown } from '@/components/hooks/useCountDown';
import { twoDigits } from '@/i18n/clock';
import { translate } from '@/i18n/translator';

interface Props {
  /** When the next code may be asked for, in milliseconds. Read once, so key the button by it. */
  resendAt: number;
  isLoading: boolean;
  onPress: () => void;
}

export function ResendButton({ resendAt, isLoading, onPress }: Props) {
  const [pause] = useState(() => resendAt - Date.now());
  const [, , { countDown }] = useCountDown(pause, pause > 0);
  const seconds = twoDigits(Math.ceil(countDown / 1000));
  return (
    <ButtonText
      testID="btnResend"
      text={
        countDown > 0
          ? translate('deposit_pin.resend_disable', { countDown: seconds })
          : translate('deposit_pin.resend')
      }
      disabled={countDown > 0}
      loading={isLoading}
      onPress={onPress}
    />
  );
}
