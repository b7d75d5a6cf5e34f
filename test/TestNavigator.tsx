import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useRoute } from '@react-navigation/native';
import { createContext, type ReactNode, useContext } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { updateStateNavigation } from '@/core/store/nav';
import { AppNavigator, Stack } from '@/navigation/AppNavigator';
import { type RouteName, type StackRouteName, TAB_NAMES } from '@/navigation/routes';

// A record, so that the compiler reports a route that is missing here.
const STACKED: Record<Exclude<StackRouteName, 'TabBarScreen'>, true> = {
  AddressScreen: true,
  AkunSayaScreen: true,
  BadgeScreen: true,
  BerandaScreen: true,
  BrandlistScreen: true,
  CheckoutDetailScreen: true,
  CheckoutFinishQrssdScreen: true,
  CheckoutFinishScreen: true,
  CheckoutPaymentScreen: true,
  CheckoutScreen: true,
  ChooseBranchScreen: true,
  ConfirmPaymentScreen: true,
  CustomerServiceScreen: true,
  DeleteAccountConfirmScreen: true,
  DeleteAccountScreen: true,
  DepositPinInputScreen: true,
  DepositPinLockScreen: true,
  DepositPinSetupScreen: true,
  DepositProcessingScreen: true,
  DepositScreen: true,
  DetailSavedCartScreen: true,
  EditProfileScreen: true,
  EmailVerificationScreen: true,
  EventListScreen: true,
  FAQListScreen: true,
  ForgotPasswordScreen: true,
  KeranjangScreen: true,
  KonfirmasiPembelianScreen: true,
  LaunchScreen: true,
  ListOrderRiwayatBelanjaScreen: true,
  LoginScreen: true,
  MySplashScreen: true,
  OnboardingScreen: true,
  PembayaranCreditCardScreen: true,
  PinPointAddressScreen: true,
  PrivacyPolicyScreen: true,
  ProductDescriptionScreen: true,
  ProductDetailScreen: true,
  ProductListScreen2: true,
  ProductReviewListScreen: true,
  ProfileUpdateScreen: true,
  PurchaseHistoryDetailScreen: true,
  PurchaseHistoryDetailStatusScreen: true,
  PurchaseHistoryScreen: true,
  QrCodeScreen: true,
  QrPickupScreen: true,
  RegisterScreen: true,
  ResetPasswordScreen: true,
  ReviewSayaScreen: true,
  SavedCartScreen: true,
  SearchRegionScreen: true,
  SearchScreen: true,
  SecondaryCartScreen: true,
  SelectAddressScreen: true,
  SelectPostalCodeScreen: true,
  SettingAddressScreen: true,
  ShippingMethodScreen: true,
  StorybookScreen: true,
  SuksesKonfirmasiPembayaranScreen: true,
  TermAndConditionScreen: true,
  UbahPasswordScreen: true,
  VerifyPhoneNumberScreen: true,
  VideoShoppingScreen: true,
  WatchListScreen: true,
  WebViewAuthScreen: true,
  WebViewScreen: true,
};

interface Subject {
  routeName: RouteName;
  children: ReactNode;
}

const SubjectContext = createContext<Subject | null>(null);
const Tabs = createBottomTabNavigator();

function Slot() {
  const subject = useContext(SubjectContext);
  return useRoute().name === subject?.routeName ? subject.children : null;
}

const TabBar = () => (
  <Tabs.Navigator tabBar={() => null} screenOptions={{ headerShown: false }}>
    {TAB_NAMES.map((name) => (
      <Tabs.Screen key={name} name={name} component={Slot} />
    ))}
  </Tabs.Navigator>
);

/** The real navigator with every route. One of them shows `children`; the others are blank. */
export function TestNavigator(subject: Subject) {
  const dispatch = useAppDispatch();
  return (
    <SubjectContext value={subject}>
      <AppNavigator
        initialRoute={['TabBarScreen']}
        screenOptions={{ headerShown: false }}
        onStateChange={(state) => dispatch(updateStateNavigation(state))}
      >
        <Stack.Screen name="TabBarScreen" component={TabBar} />
        {(Object.keys(STACKED) as StackRouteName[]).map((name) => (
          <Stack.Screen key={name} name={name} component={Slot} />
        ))}
      </AppNavigator>
    </SubjectContext>
  );
}
