import { VerifyState } from '@/navigation/params/account';

export enum VerifyBottomSheetState {
  VerifyPhone = 'verifyPhone',
  VerifyOldPhone = 'verifyOldPhone',
  VerifyEmail = 'verifyEmail',
  RegisterPhone = 'registerPhone',
}

/** The step of the verification screen that the sheet's "Lanjut" leads to. */
export const STEP_AFTER_SHEET: Record<VerifyBottomSheetState, VerifyState> = {
  [VerifyBottomSheetState.RegisterPhone]: VerifyState.InputPhoneNumber,
  [VerifyBottomSheetState.VerifyPhone]: VerifyState.VerifyPhoneCode,
  [VerifyBottomSheetState.VerifyEmail]: VerifyState.VerifyEmailCode,
  [VerifyBottomSheetState.VerifyOldPhone]: VerifyState.VerifyOldPhoneCode,
};
