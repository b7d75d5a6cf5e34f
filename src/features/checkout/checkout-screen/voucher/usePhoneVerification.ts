import { useRef, useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import type { ErrorListener } from '@/core/errors/AppError';
import { useOperation } from '@/core/view-model/useOperation';
import type { VerifyBottomSheetHandle } from '@/features/account/verify-sheet/VerifyBottomSheet';
import { VerifyBottomSheetState } from '@/features/account/verify-sheet/VerifyBottomSheetState';
import {
  CurrentAuthenticatedMemberDocument,
  type CurrentAuthenticatedMemberQuery,
} from '@/graphql/generated/operations';
import { VerifyState } from '@/navigation/params/account';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { Voucher } from './useVoucher';

type Member = CurrentAuthenticatedMemberQuery['currentAuthenticatedMember'];

/** Leads to the verification that a voucher asks for, and submits the voucher again after it. */
export function usePhoneVerification(
  loaded: Member | undefined,
  voucher: Voucher,
  onError: ErrorListener['onError'],
) {
  const navigation = useAppNavigation();
  const ref = useRef<VerifyBottomSheetHandle>(null);
  // Until the phone is verified, the voucher accepted before this one may count again.
  const [code, setCode] = useState('');
  const onVerifySuccess = useLatestCallback(() => voucher.showAndSubmit(code));

  function verify(state: VerifyState) {
    ref.current?.closeBottomSheet();
    navigation.navigate('VerifyPhoneNumberScreen', { state, onVerifySuccess });
  }

  function start({ isPhoneVerified, telephone }: Member) {
    setCode(voucher.input.value);
    voucher.closeInput();
    if (isPhoneVerified) return;
    if (telephone) ref.current?.toggleBottomSheet();
    else verify(VerifyState.InputPhoneNumber);
  }

  const [askMember, { data }] = useOperation(CurrentAuthenticatedMemberDocument, {
    isOneOff: true,
    ignoreWhileLoading: true,
    onSuccess: ({ currentAuthenticatedMember }) => voucher.isInputOpen && start(currentAuthenticatedMember),
    onError,
  });
  const member = loaded ?? data?.currentAuthenticatedMember;

  return {
    start: () => (member ? start(member) : void askMember()),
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
