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
import { store } from '@/core/store/storeHandle';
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

/** These outlast every change of customer. Any other slice starts anew when its member leaves. */
const LASTING = new Set<keyof RootState>([
  // What the application and the phone are doing, whoever holds it.
  'nav',
  'appConfig',
  'closestLocation',
  // The shop's own notices and lists. They are asked for without a token, and mostly at the start only.
  'appStatus',
  'stores',
  'populerSearch',
  'brands',
  'cartInformationMessage',
  // The sign-in and the sign-out themselves. `watchSession` tells one session from the next by `cognitoSignOut`.
  'login',
  'logout',
  'cognitoSignOut',
  // The phone's cart, which the next customer goes on to use. A member's lines are not in it.
  'cartOwnerId',
]);

/** A guest who signs in also keeps these. The rest may hold prices, and a member may have others. */
const KEPT_BY_GUESTS = new Set<keyof RootState>([
  // The way to the sign-in.
  'register',
  'cognitoSignIn',
  'cognitoSignUp',
  'cognitoPasswordForgot',
  // The guest's own cart and history.
  'cart',
  'cartOld',
  'lastSearch',
  'lastSeen',
]);

const combined = combineReducers(slices);
const { isSignedIn } = LoginSelectors;
const KEYS = Object.keys(slices) as (keyof RootState)[];

const outlasts = (key: keyof RootState, isSignIn: boolean) =>
  LASTING.has(key) || (isSignIn && KEPT_BY_GUESTS.has(key));

export const reducers: Reducer<RootState> = (state, action) => {
  const next = combined(state, action);
  if (!state || isSignedIn(state) === isSignedIn(next)) return next;
  const emptied = KEYS.filter((key) => !outlasts(key, isSignedIn(next)));
  return { ...next, ...Object.fromEntries(emptied.map((key) => [key, slices[key](undefined, action)])) };
};

/** Gives a test, to be made after each action, of whether the slice has started anew for another customer. */
export function watchSlice(key: keyof RootState): () => boolean {
  let wasSignedIn = isSignedIn(store.getState());
  return () => {
    const isMember = isSignedIn(store.getState());
    const hasChanged = isMember !== wasSignedIn;
    wasSignedIn = isMember;
    return hasChanged && !outlasts(key, isMember);
  };
}
