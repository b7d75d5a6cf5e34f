import { useEffect, useRef } from 'react';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useThrottle } from '@/components/hooks/useThrottle';
import { afterPaint } from '@/components/utils/afterPaint';
import { CognitoSignInSelectors } from '@/core/session/cognitoSignIn';
import { LoginSelectors } from '@/core/session/login';
import { checkIsUserLogin } from '@/core/session/loginChecks';
import { LogoutActions } from '@/core/session/logout';
import { AppStatusActions } from '@/core/startup/appStatus';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/RootState';
import { store } from '@/core/store/storeHandle';
import { countAbsences } from '@/core/view-model/appReturns';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import { registerDevice } from '@/features/member/useLoadAllProfile';
import { appState } from '@/platform/appState';
import { timeSince } from '@/platform/clock';
import { crashLog } from '@/platform/crashLog';
import { crashReporter } from '@/platform/crashReporter';
import { CartInformationMessageActions } from '@/state/cart/cartInformationMessage';
import { PopulerSearchActions } from '@/state/catalogue/populerSearch';
import { PaymentActions } from '@/state/checkout/payment';
import { TodaysDealActions } from '@/state/home/todaysDeal';
import { DeviceLocationActions } from '@/state/location/deviceLocation';
import { StoreActions } from '@/state/location/stores';
import { ProfileActions } from '@/state/member/profile';
import { MyReviewActions } from '@/state/product/myReview';

// By the slice that keeps the outcome.
const FOR_EVERYBODY = {
  appStatus: () => store.dispatch(AppStatusActions.appStatusRequest()),
  populerSearch: () => store.dispatch(PopulerSearchActions.populerSearchRequest()),
  stores: () => store.dispatch(StoreActions.storeRequest()),
  cartInformationMessage: () => store.dispatch(CartInformationMessageActions.cartInformationMessageRequest()),
};
const FOR_MEMBERS = {
  profile: () => store.dispatch(ProfileActions.getProfileRequest()),
  myReview: () => store.dispatch(MyReviewActions.myReviewRequest({ page: 1 })),
  payment: () => store.dispatch(PaymentActions.paymentRequest()),
  deviceId: registerDevice,
};
/** What no screen asks for again by itself. */
const SHARED = {
  ...FOR_EVERYBODY,
  ...FOR_MEMBERS,
  todaysDeal: () => store.dispatch(TodaysDealActions.todaysDealRequest()),
  deviceLocation() {
    const { data } = store.getState().deviceLocation;
    if (data) store.dispatch(DeviceLocationActions.deviceLocationRequest(data));
  },
};
const SHARED_SLICES = Object.keys(SHARED) as (keyof typeof SHARED)[];

/** No screen shows it, so a start or a return is soon enough. */
function sendLogouts() {
  const { undelivered, isFetching } = store.getState().logout;
  if (undelivered.length > 0 && !isFetching) store.dispatch(LogoutActions.logoutRequest());
}

function requestInitialData() {
  const { login } = store.getState();
  for (const request of Object.values(FOR_EVERYBODY)) request();
  sendLogouts();
  if (!checkIsUserLogin(login)) return;
  const uid = String(login.payload.data?.user?.uid ?? 0);
  crashReporter.setUser({ id: uid });
  crashLog.setUserId(uid);
  for (const request of Object.values(FOR_MEMBERS)) request();
}

const hasGap = (state: RootState) =>
  !CognitoSignInSelectors.isSessionGone(state) && SHARED_SLICES.some((key) => state[key].isFailure);

function requestMissingData() {
  const state = store.getState();
  if (!hasGap(state)) return;
  for (const key of SHARED_SLICES) if (state[key].isFailure && !state[key].isFetching) SHARED[key]();
}

const PAUSE_MS = 5000;

/** Keeps what the customer sees of the slices as current as `useOperation` keeps its answers. */
function useRenewedSlices() {
  const absences = useRef(countAbsences());
  useOnReturn(() => {
    if (absences.current === countAbsences()) return;
    absences.current = countAbsences();
    const { login, profile, todaysDeal } = store.getState();
    if (checkIsUserLogin(login) && !profile.isFetching) SHARED.profile();
    if (!todaysDeal.isFetching) SHARED.todaysDeal();
  });
}

/**
 * Asks for what the first screens need, as soon as the splash screen is drawn. What has failed is asked for again as
 * the customer opens another screen, as any of them may show it.
 */
export function useInitialApiCall(): void {
  useEffect(() => {
    // Nothing is drawn in the background, and on the return the home would open before the shop's status is known.
    if (appState.current() === 'background') return requestInitialData();
    return afterPaint(requestInitialData);
  }, []);

  // Undefined without a gap, so that a change of screen then redraws nothing here.
  const routeWithGap = useAppSelector((state) =>
    hasGap(state) ? LoginSelectors.getCurrentRouteName(state) : undefined,
  );
  const askedAt = useRef(0);
  const askLater = useThrottle(ask, PAUSE_MS);
  function ask() {
    askLater.cancel();
    askedAt.current = Date.now();
    requestMissingData();
  }
  // At once, but not with every tap: in an outage, each would send all of them, three times over.
  useOnChange(routeWithGap, (now, before) => {
    // The gap also comes and goes with a repeated call, which opens no screen.
    if (!now || !before) return;
    if (timeSince(askedAt.current) > PAUSE_MS) ask();
    askLater();
  });
  useOnReturn(routeWithGap ? requestMissingData : undefined);
  useOnReturn(sendLogouts);
  useRenewedSlices();
}
