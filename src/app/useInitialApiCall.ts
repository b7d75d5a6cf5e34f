import { useEffect } from 'react';
import { afterPaint } from '@/components/utils/afterPaint';
import { checkIsUserLogin } from '@/core/session/loginChecks';
import { AppStatusActions } from '@/core/startup/appStatus';
import { store } from '@/core/store/storeHandle';
import { registerDevice } from '@/features/member/useLoadAllProfile';
import { appState } from '@/platform/appState';
import { crashLog } from '@/platform/crashLog';
import { crashReporter } from '@/platform/crashReporter';
import { CartInformationMessageActions } from '@/state/cart/cartInformationMessage';
import { PopulerSearchActions } from '@/state/catalogue/populerSearch';
import { PaymentActions } from '@/state/checkout/payment';
import { StoreActions } from '@/state/location/stores';
import { ProfileActions } from '@/state/member/profile';
import { MyReviewActions } from '@/state/product/myReview';

function requestMemberData(uid: number) {
  crashReporter.setUser({ id: String(uid) });
  crashLog.setUserId(String(uid));
  store.dispatch(ProfileActions.getProfileRequest());
  store.dispatch(MyReviewActions.myReviewRequest());
  store.dispatch(PaymentActions.paymentRequest());
  registerDevice();
}

function requestInitialData() {
  const { login } = store.getState();
  store.dispatch(AppStatusActions.appStatusRequest());
  store.dispatch(PopulerSearchActions.populerSearchRequest());
  store.dispatch(StoreActions.storeRequest());
  if (checkIsUserLogin(login)) requestMemberData(login.payload.data?.user?.uid ?? 0);
  store.dispatch(CartInformationMessageActions.cartInformationMessageRequest());
}

/** Asks once for what the first screens need, as soon as the splash screen is drawn. */
export function useInitialApiCall(): void {
  useEffect(() => {
    // Nothing is drawn in the background, and on the return the home would open before the shop's status is known.
    if (appState.current() === 'background') return requestInitialData();
    return afterPaint(requestInitialData);
  }, []);
}
