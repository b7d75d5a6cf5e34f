import { combineReducers, type ReducersMapObject } from '@reduxjs/toolkit';
import { cognitoPasswordChangeReducer } from '@/core/session/cognitoPasswordChange';
import { cognitoPasswordForgotReducer } from '@/core/session/cognitoPasswordForgot';
import { cognitoSignInReducer } from '@/core/session/cognitoSignIn';
import { cognitoSignOutReducer } from '@/core/session/cognitoSignOut';
import { cognitoSignUpReducer } from '@/core/session/cognitoSignUp';
import { cognitoVerifyReducer } from '@/core/session/cognitoVerify';
import { loginReducer } from '@/core/session/login';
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

export const reducers = combineReducers(slices);
