import type { HomeResultParams } from './home';

/** The steps of the phone verification screen. */
export enum VerifyState {
  InputPhoneNumber = 'InputPhoneNumber',
  VerifyOldPhoneCode = 'VerifyOldPhoneCode',
  VerifyPhoneCode = 'VerifyPhoneCode',
  VerifyEmailCode = 'VerifyEmailCode',
}

export enum ProfileUpdateType {
  Name = 1,
  Phone = 2,
  Email = 3,
}

type AccountTabParams = Pick<HomeResultParams, 'verify' | 'alreadyVerify'> & {
  /** A photo that has just been uploaded, shown in place of the profile's. */
  uri?: { source: { uri: string } };
};

export type AccountRoutes = {
  AKUN: AccountTabParams | undefined;
  AkunSayaScreen: undefined;
  LoginScreen:
    | {
        /** Opens on the form instead of the choice between signing in and registering. */
        quickLogin?: boolean;
        /** Runs after the screen has closed. */
        onLoginSuccess?: () => void;
      }
    | undefined;
  RegisterScreen: undefined;
  ForgotPasswordScreen: undefined;
  ResetPasswordScreen: { resetCode: string };
  UbahPasswordScreen: undefined;
  EmailVerificationScreen: { url?: string; urlCode?: string; targetScreen?: 'BERANDA' | 'AKUN' } | undefined;
  TermAndConditionScreen: undefined;
  ProfileUpdateScreen: {
    type: ProfileUpdateType;
    fullName?: string;
    phoneNumber?: string;
    /** The current address. */
    email?: string;
    onUpdateSuccess?: (message: string) => void;
  };
  EditProfileScreen: { resetCode?: string } | undefined;
  VerifyPhoneNumberScreen: { state?: VerifyState; onVerifySuccess?: () => void } | undefined;
  DeleteAccountScreen: undefined;
  DeleteAccountConfirmScreen: { code: string };
  PrivacyPolicyScreen: undefined;
  CustomerServiceScreen: undefined;
};
