/*
 * Maps each root route name to a function that requires its screen. PrimaryNav passes these
 * functions to the stack as getComponent, and the preloading hooks call the same ones earlier,
 * ahead of the first visit. A module is evaluated once and then cached, so a repeated call returns
 * the same component and costs little. The Record type makes a missing or misspelt route an error,
 * but require yields an untyped value, so a wrong export name passes the compiler and gives
 * undefined. Paths stay literal strings because the bundler resolves them at build time.
 */
import type { StackRouteName } from '@/navigation/routes';
import type { ScreenLoader } from './ScreenLoader';
import { TAB_SCREENS } from './tabScreens';

/** Every route of the root stack. A screen's code is loaded on its first visit. */
export const STACK_SCREENS: Record<StackRouteName, ScreenLoader> = {
  // Start-up, tabs and web pages
  MySplashScreen: () => require('@/features/startup/splash-screen/MySplashScreen').MySplashScreen2,
  // Also named in the exit routes of exitRules, so the back key warns and then leaves here instead
  // of going back. Renaming the route means changing it there too, where the list is plain strings
  // that the compiler does not check.
  OnboardingScreen: () => require('@/features/startup/onboarding-screen/OnboardingScreen').OnboardingScreen,
  // An exit route as well, under the same rule for renaming.
  ChooseBranchScreen: () =>
    require('@/features/startup/choose-branch-screen/ChooseBranchScreen').ChooseBranchScreen,
  // The one route that PrimaryNav does not wrap in a crash boundary, and the one whose back
  // gesture it turns off. usePreloadedHome calls this loader 300 ms after mounting.
  TabBarScreen: () => require('@/app/tabs/TabBarScreen').TabBarScreen,
  // Opens without animation through its entry in PrimaryNav's route options.
  WebViewScreen: () => require('@/features/web-view/WebViewScreen').WebViewScreen,
  WebViewAuthScreen: () => require('@/features/web-view/WebViewAuthScreen').WebViewAuthScreen,
  EventListScreen: () => require('@/features/web-view/EventListScreen').EventListScreen,

  // Home
  BerandaScreen: TAB_SCREENS.BERANDA,
  VideoShoppingScreen: () => require('@/features/video/VideoShoppingScreen').VideoShoppingScreen,

  // Catalogue
  ProductListScreen2: () =>
    require('@/features/catalogue/product-list/ProductListScreenWithContext').ProductListScreenWithContext,
  // The second word is lower case in the route, the file and the export, though not in the folder.
  // Export names are case-sensitive, so another spelling would give undefined.
  BrandlistScreen: () => require('@/features/catalogue/brand-list-screen/BrandlistScreen').BrandlistScreen,
  // Third in the order of usePreloadedScreens, so that hook calls it at 300 + 2 * 100 = 500 ms.
  SearchScreen: () => require('@/features/catalogue/search-screen/SearchScreen').SearchScreen,

  // Product page and reviews
  ProductDetailScreen: () =>
    require('@/features/product-detail/product-screen/ProductDetailScreen').ProductDetailScreen,
  ProductDescriptionScreen: () =>
    require('@/features/product-detail/description-screen/ProductDescriptionScreen').ProductDescriptionScreen,
  FAQListScreen: () => require('@/features/product-detail/faq/FAQListScreen').FAQListScreen,
  ProductReviewListScreen: () =>
    require('@/features/reviews/list-screen/ProductReviewListScreen').ProductReviewListScreen,
  ReviewSayaScreen: () => require('@/features/reviews/my-reviews-screen/ReviewSayaScreen').ReviewSayaScreen,

  // Cart
  KeranjangScreen: TAB_SCREENS.KERANJANG,
  // Comes from the module that also exports the cart tab's screen, so loading either one evaluates
  // the code of both.
  SecondaryCartScreen: () => require('@/features/cart/cart-screen/KeranjangScreen').SecondaryCartScreen,
  // Shows the native stack header, which the shared screen options hide for routes without an
  // entry of their own.
  BadgeScreen: () => require('@/features/cart/BadgeScreen').BadgeScreen,
  // The file and the export end in 2 while the route name does not. Callers navigate by route
  // name, so the component can be exchanged here without touching them.
  SavedCartScreen: () => require('@/features/cart/saved-cart-screen/SavedCartScreen2').SavedCartScreen2,
  DetailSavedCartScreen: () =>
    require('@/features/cart/saved-cart-detail-screen/DetailSavedCartScreen2').DetailSavedCartScreen2,
  // The export is spelt with a lower-case l and s, unlike the route name.
  WatchListScreen: () => require('@/features/cart/watchlist-screen/Watchlistscreen2').Watchlistscreen2,

  // Account
  AkunSayaScreen: TAB_SCREENS.AKUN,
  LoginScreen: () => require('@/features/account/login-screen/LoginScreen').LoginScreen,
  RegisterScreen: () => require('@/features/account/register-screen/RegisterScreen').RegisterScreen,
  ForgotPasswordScreen: () =>
    require('@/features/account/password/ForgotPasswordScreen').ForgotPasswordScreen,
  ResetPasswordScreen: () => require('@/features/account/password/ResetPasswordScreen').ResetPasswordScreen,
  UbahPasswordScreen: () => require('@/features/account/password/UbahPasswordScreen').UbahPasswordScreen,
  EmailVerificationScreen: () =>
    require('@/features/account/activation-screen/EmailVerificationScreen').EmailVerificationScreen,
  TermAndConditionScreen: () =>
    require('@/features/account/terms-screen/TermAndConditionScreen').TermAndConditionScreen,
  ProfileUpdateScreen: () =>
    require('@/features/account/profile-update-screen/ProfileUpdateScreen').ProfileUpdateScreen,
  EditProfileScreen: () =>
    require('@/features/account/edit-profile-screen/EditProfileScreen').EditProfileScreen,
  VerifyPhoneNumberScreen: () =>
    require('@/features/account/verify-phone-screen/VerifyPhoneNumberScreen').VerifyPhoneNumberScreen,
  DeleteAccountScreen: () => require('@/features/account/deletion/DeleteAccountScreen').DeleteAccountScreen,
  DeleteAccountConfirmScreen: () =>
    require('@/features/account/deletion/DeleteAccountConfirmScreen').DeleteAccountConfirmScreen,
  // The export has a different name from the route, and its module sits in the deletion folder
  // beside the screens for deleting an account.
  PrivacyPolicyScreen: () => require('@/features/account/deletion/KebijakanPrivasi').KebijakanPrivasi,
  CustomerServiceScreen: () =>
    require('@/features/account/customer-service-screen/CustomerServiceScreen').CustomerServiceScreen,

  // Addresses
  AddressScreen: () => require('@/features/address/address-screen/AddressScreen').AddressScreen,
  // The export lacks the Screen ending that the route name carries.
  SettingAddressScreen: () => require('@/features/address/address-book/SettingAddress').SettingAddress,
  SelectAddressScreen: () =>
    require('@/features/address/address-book/SelectAddressScreen').SelectAddressScreen,
  SearchRegionScreen: () => require('@/features/address/region-screen/SearchRegionScreen').SearchRegionScreen,
  SelectPostalCodeScreen: () => require('@/features/address/SelectPostalCodeScreen').SelectPostalCodeScreen,
  PinPointAddressScreen: () =>
    require('@/features/address/pin-point-screen/PinPointAddressScreen').PinPointAddressScreen,

  // Checkout
  ShippingMethodScreen: () =>
    require('@/features/checkout/shipping-method-screen/ShippingMethodScreen').ShippingMethodScreen,
  // Eighth in the order of usePreloadedScreens, so it is called at 300 + 7 * 100 = 1000 ms.
  CheckoutDetailScreen: () =>
    require('@/features/checkout/detail-screen/CheckoutDetailScreen').CheckoutDetailScreen,
  QrCodeScreen: () => require('@/features/checkout/qr-screen/QrCodeScreen').QrCodeScreen,
  // Last in that order, at 1100 ms. If the hook unmounts earlier, its timer is cleared and the
  // screen loads on its first visit instead.
  CheckoutScreen: () => require('@/features/checkout/checkout-screen/CheckoutScreen').CheckoutScreen,
  CheckoutPaymentScreen: () =>
    require('@/features/checkout/payment-screen/CheckoutPaymentScreen').CheckoutPaymentScreen,
  CheckoutFinishScreen: () =>
    require('@/features/checkout/finish-screen/CheckoutFinishScreen').CheckoutFinishScreen,
  // A finish screen with its own module, apart from CheckoutFinishScreen above; changing one entry
  // does not affect the other.
  CheckoutFinishQrssdScreen: () =>
    require('@/features/checkout/self-request-finish-screen/CheckoutFinishQrssdScreen')
      .CheckoutFinishQrssdScreen,
  KonfirmasiPembelianScreen: () =>
    require('@/features/checkout/legacy/KonfirmasiPembelianScreen').KonfirmasiPembelianScreen,

  // Deposit and payment
  DepositScreen: () => require('@/features/deposit/deposit-screen/DepositScreen').DepositScreen,
  DepositPinSetupScreen: () =>
    require('@/features/deposit/pin-setup-screen/DepositPinSetupScreen').DepositPinSetupScreen,
  DepositPinInputScreen: () =>
    require('@/features/deposit/pin-input-screen/DepositPinInputScreen').DepositPinInputScreen,
  DepositPinLockScreen: () =>
    require('@/features/deposit/pin-lock-screen/DepositPinLockScreen').DepositPinLockScreen,
  DepositProcessingScreen: () =>
    require('@/features/deposit/processing-screen/DepositProcessingScreen').DepositProcessingScreen,
  ConfirmPaymentScreen: () =>
    require('@/features/deposit/confirm-payment-screen/ConfirmPaymentScreen').ConfirmPaymentScreen,
  PembayaranCreditCardScreen: () =>
    require('@/features/deposit/legacy/PembayaranCreditCardScreen').PembayaranCreditCardScreen,
  // Only the export ends in 2; the route and the file do not.
  SuksesKonfirmasiPembayaranScreen: () =>
    require('@/features/deposit/legacy/SuksesKonfirmasiPembayaranScreen').SuksesKonfirmasiPembayaranScreen2,

  // Orders
  PurchaseHistoryScreen: () =>
    require('@/features/orders/history-screen/PurchaseHistoryScreen').PurchaseHistoryScreen,
  PurchaseHistoryDetailScreen: () =>
    require('@/features/orders/detail-screen/PurchaseHistoryDetailScreen').PurchaseHistoryDetailScreen,
  PurchaseHistoryDetailStatusScreen: () =>
    require('@/features/orders/status-screen/PurchaseHistoryDetailStatusScreen')
      .PurchaseHistoryDetailStatusScreen,
  ListOrderRiwayatBelanjaScreen: () =>
    require('@/features/orders/legacy/ListOrderRiwayatBelanjaScreen').ListOrderRiwayatBelanjaScreen,
  QrPickupScreen: () => require('@/features/orders/qr-pickup-screen/QrPickupScreen').QrPickupScreen,

  // Development
  StorybookScreen: () => require('@/dev/stories/StorybookScreen').StorybookScreen,
  // The development routes are in the table in every build, since no condition guards them, but
  // their modules are evaluated only once a loader is called.
  LaunchScreen: () => require('@/dev/LaunchScreen').LaunchScreen,
};
