import { useEffect, useRef } from 'react';
import { FeatureFlags } from '@/config/FeatureFlags';
import { checkIsUserLogin } from '@/core/session/loginChecks';
import { useAppSelector } from '@/core/store/hooks';
import {
  VerifyBottomSheet,
  type VerifyBottomSheetHandle,
} from '@/features/account/verify-sheet/VerifyBottomSheet';
import {
  STEP_AFTER_SHEET,
  VerifyBottomSheetState,
} from '@/features/account/verify-sheet/VerifyBottomSheetState';
import { VerifyState } from '@/navigation/params/account';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useVerifyPhoneNumber } from './useVerifyPhoneNumber';

interface Props {
  isFocused: boolean;
  onVerifySuccess(): void;
}

/** Asks a member once to add or verify a phone number. Any way of closing the sheet is an answer. */
export function VerifyPhoneReminder({ isFocused, onVerifySuccess }: Props) {
  const navigation = useAppNavigation();
  const sheet = useRef<VerifyBottomSheetHandle>(null);
  const wasOpened = useRef(false);
  const [closeVerifyPhoneNumber, { showVerifyPhoneNumber }] = useVerifyPhoneNumber();
  const user = useAppSelector(({ login, profile }) =>
    checkIsUserLogin(login) ? profile.payload.data?.user : undefined,
  );
  const isProfileLoading = useAppSelector((state) => state.profile.isFetching);

  const isUnverified = user !== undefined && !user.is_phone_verified;
  const step = user?.phone_number ? VerifyBottomSheetState.VerifyPhone : VerifyBottomSheetState.RegisterPhone;
  const isDue =
    FeatureFlags.verify_phone_number &&
    showVerifyPhoneNumber &&
    isUnverified &&
    isFocused &&
    !isProfileLoading;

  useEffect(() => {
    if (!isDue || wasOpened.current) return;
    wasOpened.current = true;
    sheet.current?.toggleBottomSheet();
  }, [isDue]);

  return (
    <VerifyBottomSheet
      ref={sheet}
      // A link may cover the home: the sheet then waits, unanswered, for the return.
      state={isUnverified && isFocused ? step : undefined}
      oldPhone={user?.phone_number}
      oldEmail={user?.email}
      onClose={closeVerifyPhoneNumber}
      onPressPositive={(state) => {
        sheet.current?.closeBottomSheet();
        navigation.navigate('VerifyPhoneNumberScreen', { state: STEP_AFTER_SHEET[state], onVerifySuccess });
      }}
      onPressNegative={(state) => {
        sheet.current?.closeBottomSheet();
        if (state === VerifyBottomSheetState.VerifyPhone) {
          navigation.navigate('VerifyPhoneNumberScreen', { state: VerifyState.InputPhoneNumber });
        }
      }}
    />
  );
}
