import { combineReducers, type Reducer, type ReducersMapObject } from '@reduxjs/toolkit';
import { cognitoPasswordChangeReducer } from '@/core/session/cognitoPasswordChange';
import { cognitoPasswordForgotReducer } from '@/core/session/cognitoPasswordForgot';
import { cognitoSignInReducer } from '@/core/session/cognitoSignIn';
import { cognitoSignOutReducer } from '@/core/session/cognitoSignOut';
import { cognitoSignUpReducer } from '@/core/session/cognitoSignUp';
import { cognitoVerifyReducer } from '@/core/session/cognitoVerify';
import { LoginSelectors, loginReducer } from '@/core/session/login';
import { logoutReducer } from '@/core/session/logout';
import { refreshTokenReducer } from '@/core/session/refreshToken';
import { registerReducer } from '@/core/session/register';
import { appStatusReducer } from '@/core/startup/appStatus';
import { appConfigReducer } from '@/core/store/appConfig';
import { navReducer } from '@/core/store/nav';
import type { RootState } from '@/core/store/RootState';
import { stateReducers } from '@/state/reducers';

const slices: ReducersMapObject<RootState> = {
  nav: navReducer,
  appConfig: appConfigReducer,
  appStatus: appStatusReducer,
  login: loginReducer,
  logout: logoutReducer,
  register: registerReducer,
  refreshToken: refreshTokenReducer,
  cognitoSignIn: cognitoSignInReducer,
  cognitoSignOut: cognitoSignOutReducer,
  cognitoSignUp: cognitoSignUpReducer,
  cognitoVerify: cognitoVerifyReducer,
  cognitoPasswordChange: cognitoPasswordChangeReducer,
  cognitoPasswordForgot: cognitoPasswordForgotReducer,
  ...stateReducers,
};

/** These hold what a member entered or was told, and start anew when that member's session has ended. */
const MEMBER_SLICES: readonly (keyof RootState)[] = [
  'register',
  'cognitoSignUp',
  'cognitoVerify',
  'cognitoPasswordChange',
  'cognitoPasswordForgot',
  'address',
  'pushNotifSetting',
  'deviceId',
  'region',
  'postalCode',
  'autocomplete',
  'productListRoute',
  'detailProduct',
  'remindMe',
  'watchList',
  'cart',
  'cartValidation',
  'navigationParams',
  'postShippingMethod',
  'shippingCost',
  'shippingFees',
  'kordaviInfo',
  'paymentWithId',
  'confirmPayment',
  'cancelInvoice',
  'downloadInvoice',
  'downloadWarrantyCard',
];

const combined = combineReducers(slices);
const { isSignedIn } = LoginSelectors;

export const reducers: Reducer<RootState> = (state, action) => {
  const next = combined(state, action);
  if (!state || !isSignedIn(state) || isSignedIn(next)) return next;
  const emptied = MEMBER_SLICES.map((key) => [key, slices[key](undefined, action)]);
  return { ...next, ...Object.fromEntries(emptied) };
};
