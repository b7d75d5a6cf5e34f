/*
 * Decides where a press on the phone row leads, from whether the number is verified and whether
 * there is one at all. Either the bottom sheet opens first and its buttons choose the step, or the
 * verification screen opens at once. The sheet is driven through a ref that the caller must attach
 * by spreading sheetProps.
 */
import { useRef } from 'react';
import type { LoginUser } from '@/core/session/LoginPayload';
import type { VerifyBottomSheetHandle } from '@/features/account/verify-sheet/VerifyBottomSheet';
import {
  STEP_AFTER_SHEET,
  VerifyBottomSheetState,
} from '@/features/account/verify-sheet/VerifyBottomSheetState';
import { VerifyState } from '@/navigation/params/account';
import { useAppNavigation } from '@/navigation/useAppNavigation';

const { VerifyEmail, VerifyOldPhone, VerifyPhone } = VerifyBottomSheetState;

/** Leads from the phone row, through the explaining sheet, to the right step of the verification screen. */
export function usePhoneChange(user: LoginUser | undefined, onVerified: () => void) {
  const navigation = useAppNavigation();
  const sheet = useRef<VerifyBottomSheetHandle>(null);
  // Only an explicit false counts as unverified. With no user, or with the flag absent, the sheet
  // starts in its VerifyOldPhone state.
  const isUnverified = user?.is_phone_verified === false;

  function openVerification(state: VerifyState, onVerifySuccess?: () => void) {
    sheet.current?.closeBottomSheet();
    navigation.navigate('VerifyPhoneNumberScreen', { state, onVerifySuccess });
  }

  // An unverified user without a number has nothing to verify yet, so the sheet is skipped and the
  // number is asked for directly.
  function start() {
    if (isUnverified && !user.phone_number) openVerification(VerifyState.InputPhoneNumber, onVerified);
    else sheet.current?.toggleBottomSheet();
  }

  // Refusing the old phone offers the old e-mail in the same sheet. Refusing in another state
  // closes the sheet and goes on to entering a number.
  function decline(state: VerifyBottomSheetState) {
    if (state === VerifyOldPhone) sheet.current?.changeState(VerifyEmail);
    else openVerification(VerifyState.InputPhoneNumber);
  }

  return {
    needsVerification: isUnverified && Boolean(user.phone_number),
    start,
    sheetProps: {
      ref: sheet,
      state: isUnverified ? VerifyPhone : VerifyOldPhone,
      oldPhone: user?.phone_number,
      oldEmail: user?.email,
      // Takes the state from the sheet at the press, as it may have moved from VerifyOldPhone to
      // VerifyEmail since it opened.
      onPressPositive: (state: VerifyBottomSheetState) =>
        openVerification(STEP_AFTER_SHEET[state], onVerified),
      onPressNegative: decline,
    },
  };
}
