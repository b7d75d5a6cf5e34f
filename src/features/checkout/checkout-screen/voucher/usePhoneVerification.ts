import { useRef } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import type { VerifyBottomSheetHandle } from '@/features/account/verify-sheet/VerifyBottomSheet';
import { VerifyBottomSheetState } from '@/features/account/verify-sheet/VerifyBottomSheetState';
import type { CurrentAuthenticatedMemberQuery } from '@/graphql/generated/operations';
import { VerifyState } from '@/navigation/params/account';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { Voucher } from './useVoucher';

type Member = CurrentAuthenticatedMemberQuery['currentAuthenticatedMember'];

/** Leads to the verification that a voucher asks for, and submits the voucher again after it. */
export function usePhoneVerification(member: Member | undefined, voucher: Voucher) {
  const navigation = useAppNavigation();
  const ref = useRef<VerifyBottomSheetHandle>(null);
  const onVerifySuccess = useLatestCallback(voucher.showAndSubmit);

  function verify(state: VerifyState) {
    ref.current?.closeBottomSheet();
    navigation.navigate('VerifyPhoneNumberScreen', { state, onVerifySuccess });
  }

  return {
    start() {
      voucher.closeInput();
      if (member?.isPhoneVerified) return;
      if (member?.telephone) ref.current?.toggleBottomSheet();
      else verify(VerifyState.InputPhoneNumber);
    },
    // The sheet opens only for a number that is known but not verified.
    sheet: {
      ref,
      state: VerifyBottomSheetState.VerifyPhone,
      oldPhone: member?.telephone,
      oldEmail: member?.email,
      onPressPositive: () => verify(VerifyState.VerifyPhoneCode),
      onPressNegative: () => verify(VerifyState.InputPhoneNumber),
    },
  };
}
