import type { StackRouteName } from '@/navigation/routes';
import { type ScreenLoader, standIn } from './ScreenLoader';
import { TAB_SCREENS } from './tabScreens';

/** Every route of the root stack. A screen's code is loaded on its first visit. */
export const STACK_SCREENS: Record<StackRouteName, ScreenLoader> = {
  // Start-up, tabs and web pages
  MySplashScreen: () => require('@/features/startup/splash-screen/MySplashScreen').MySplashScreen2,
  OnboardingScreen: () => require('@/features/startup/onboarding-screen/OnboardingScreen').OnboardingScreen,
  ChooseBranchScreen: () =>
    require('@/features/startup/choose-branch-screen/ChooseBranchScreen').ChooseBranchScreen,
  TabBarScreen: () => require('@/app/tabs/TabBarScreen').TabBarScreen,
  WebViewScreen: () => require('@/features/web-view/WebViewScreen').WebViewScreen,
  WebViewAuthScreen: () => require('@/features/web-view/WebViewAuthScreen').WebViewAuthScreen,
  EventListScreen: () => require('@/features/web-view/EventListScreen').EventListScreen,

  // Home
  BerandaScreen: TAB_SCREENS.BERANDA,
  VideoShoppingScreen: standIn,

  // Catalogue
  ProductListScreen2: standIn,
  BrandlistScreen: standIn,
  SearchScreen: standIn,

  // Product page and reviews
  ProductDetailScreen: standIn,
  ProductDescriptionScreen: standIn,
  FAQListScreen: standIn,
  ProductReviewListScreen: standIn,
  ReviewSayaScreen: standIn,

  // Cart
  KeranjangScreen: TAB_SCREENS.KERANJANG,
  SecondaryCartScreen: standIn,
  BadgeScreen: () => require('@/features/cart/BadgeScreen').BadgeScreen,
  SavedCartScreen: standIn,
  DetailSavedCartScreen: standIn,
  WatchListScreen: standIn,

  // Account
  AkunSayaScreen: TAB_SCREENS.AKUN,
  LoginScreen: () => require('@/features/account/login-screen/LoginScreen').LoginScreen,
  RegisterScreen: standIn,
  ForgotPasswordScreen: standIn,
  ResetPasswordScreen: standIn,
  UbahPasswordScreen: standIn,
  EmailVerificationScreen: standIn,
  TermAndConditionScreen: () =>
    require('@/features/account/terms-screen/TermAndConditionScreen').TermAndConditionScreen,
  ProfileUpdateScreen: standIn,
  EditProfileScreen: standIn,
  VerifyPhoneNumberScreen: standIn,
  DeleteAccountScreen: standIn,
  DeleteAccountConfirmScreen: standIn,
  PrivacyPolicyScreen: standIn,
  CustomerServiceScreen: standIn,

  // Addresses
  AddressScreen: standIn,
  SettingAddressScreen: standIn,
  SelectAddressScreen: standIn,
  SearchRegionScreen: standIn,
  SelectPostalCodeScreen: standIn,
  PinPointAddressScreen: standIn,

  // Checkout
  ShippingMethodScreen: standIn,
  CheckoutDetailScreen: standIn,
  QrCodeScreen: standIn,
  CheckoutScreen: standIn,
  CheckoutPaymentScreen: standIn,
  CheckoutFinishScreen: standIn,
  CheckoutFinishQrssdScreen: standIn,
  KonfirmasiPembelianScreen: standIn,

  // Deposit and payment
  DepositScreen: standIn,
  DepositPinSetupScreen: standIn,
  DepositPinInputScreen: standIn,
  DepositPinLockScreen: standIn,
  DepositProcessingScreen: standIn,
  ConfirmPaymentScreen: standIn,
  PembayaranCreditCardScreen: standIn,
  SuksesKonfirmasiPembayaranScreen: standIn,

  // Orders
  PurchaseHistoryScreen: standIn,
  PurchaseHistoryDetailScreen: standIn,
  PurchaseHistoryDetailStatusScreen: standIn,
  ListOrderRiwayatBelanjaScreen: standIn,
  QrPickupScreen: standIn,

  // Development
  StorybookScreen: standIn,
  LaunchScreen: standIn,
};
