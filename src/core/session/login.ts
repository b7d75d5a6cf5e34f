/*
 * Keeps the login body, with access token, refresh token and profile, for both kinds of session. A
 * login or a legacy refresh replaces the body whole, whereas a refresh at the identity service
 * updates the tokens and keeps the profile. Profile changes leave the tokens alone. The selectors
 * give empty answers while nobody is signed in.
 */
import type { AppError } from '@/core/errors/AppError';
import { createActions, typesOf, withData } from '@/core/store/actions';
import type { RootState } from '@/core/store/RootState';
import { getCurrentRouteFromState } from '@/core/store/routeLookups';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { LoginBody, LoginUser } from './LoginPayload';

interface LoginState {
  readonly data: null;
  readonly isFetching: boolean;
  readonly isFailure: boolean;
  /**
   * Its data is null until a login; the selectors rely on the payload object itself being there.
   */
  readonly payload: LoginBody;
  readonly error: AppError | null;
  readonly message: null;
}

declare module '@/core/store/RootState' {
  interface RootState {
    login: LoginState;
  }
}

export const LoginActions = createActions({
  loginEmailSuccess: withData<LoginBody>(),
  updateToken: withData<LoginBody>(),
  updateUser: withData<{ readonly user: LoginUser }>(),
  /** What the shop has just taken, so that it holds also when the profile does not load afterwards. */
  changeUser: withData<Partial<LoginUser>>(),
});

/** @public */
export const LoginTypes = typesOf(LoginActions);

const INITIAL_STATE: LoginState = {
  data: null,
  isFetching: false,
  isFailure: false,
  payload: { data: null },
  error: null,
  message: null,
};

export const loginReducer = sliceReducer(INITIAL_STATE, (on) => {
  on(LoginActions.loginEmailSuccess, (_state, { data }) => ({
    payload: data,
    isFetching: false,
    isFailure: false,
    error: null,
  }));
  // The profile already held wins over one in the action, so a token refresh cannot undo
  // updateUser or changeUser.
  on(LoginActions.updateToken, ({ payload }, { data }) => ({
    payload: { data: { ...data.data, user: payload.data?.user } },
  }));
  // Replaces the profile whole; fields missing from the new one are lost.
  on(LoginActions.updateUser, ({ payload }, { data }) => ({
    payload: { data: { ...payload.data, user: data.user } },
  }));
  // Merges only the given fields: a change of email leaves is_verified as it was. Without a
  // profile it changes nothing, so that no partial one comes into being.
  on(LoginActions.changeUser, ({ payload }, { data }) => {
    const user = payload.data?.user;
    return user ? { payload: { data: { ...payload.data, user: { ...user, ...data } } } } : {};
  });
});

export const LoginSelectors = {
  // Turns a missing token into null, while getRefreshToken gives undefined.
  getLoginToken: ({ login }: RootState) => login.payload.data?.access_token ?? null,
  isSignedIn: ({ login }: RootState) => Boolean(login.payload.data?.access_token),
  getRefreshToken: ({ login }: RootState) => login.payload.data?.refresh_token,
  getLoginUserData: ({ login }: RootState) => login.payload.data?.user,
  isUserVerified: ({ login }: RootState) => login.payload.data?.user?.is_verified,
  getEmail: ({ login }: RootState) => login.payload.data?.user?.email,
  getNav: ({ nav }: RootState) => nav,
  // Null when the navigation state yields no current route.
  getCurrentRouteName: ({ nav }: RootState) => getCurrentRouteFromState(nav)?.routeName ?? null,
};
