export type AccountRoutes = {
  AKUN: undefined;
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
  ProfileUpdateScreen: undefined;
  EditProfileScreen: { resetCode?: string } | undefined;
  VerifyPhoneNumberScreen: undefined;
  DeleteAccountScreen: undefined;
  DeleteAccountConfirmScreen: { code: string };
  PrivacyPolicyScreen: undefined;
  CustomerServiceScreen: undefined;
};
