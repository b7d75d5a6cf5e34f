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
  ResetPasswordScreen: undefined;
  UbahPasswordScreen: undefined;
  EmailVerificationScreen: undefined;
  TermAndConditionScreen: undefined;
  ProfileUpdateScreen: undefined;
  EditProfileScreen: undefined;
  VerifyPhoneNumberScreen: undefined;
  DeleteAccountScreen: undefined;
  DeleteAccountConfirmScreen: undefined;
  PrivacyPolicyScreen: undefined;
  CustomerServiceScreen: undefined;
};
