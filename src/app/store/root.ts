import type { Action } from '@reduxjs/toolkit';
import { all, call, race, take, takeLatest } from 'redux-saga/effects';
import type { Endpoints } from '@/core/rest/endpoints';
import {
  changePassword,
  forgotPassword,
  forgotPasswordSubmit,
  signUp,
  signUpConfirm,
  verify,
  verifySubmit,
  verifyUser,
} from '@/core/session/accountWorkers';
import { CognitoPasswordChangeTypes } from '@/core/session/cognitoPasswordChange';
import { CognitoPasswordForgotTypes } from '@/core/session/cognitoPasswordForgot';
import { CognitoSignInTypes } from '@/core/session/cognitoSignIn';
import { CognitoSignOutTypes } from '@/core/session/cognitoSignOut';
import { CognitoSignUpTypes } from '@/core/session/cognitoSignUp';
import { CognitoVerifyTypes } from '@/core/session/cognitoVerify';
import { LogoutTypes, postLogout } from '@/core/session/logout';
import { RegisterTypes, register, resendEmail } from '@/core/session/register';
import { getUser, signIn, signInChangeSocial, signInSocial, signOut } from '@/core/session/signInWorkers';
import { AppStatusTypes, getAppStatus } from '@/core/startup/appStatus';
import type { RootState } from '@/core/store/RootState';
import { type Bindings, local, type SliceWorkers, type Steps, type Worker } from '@/core/store/requestWorker';
import { crashReporter } from '@/platform/crashReporter';
import { stateBindings } from '@/state/bindings';
import { watchSlice } from './reducers';

export const bindings: Bindings = {
  appStatus: { [AppStatusTypes.APP_STATUS_REQUEST]: getAppStatus },
  register: { [RegisterTypes.REGISTER_REQUEST]: register, [RegisterTypes.RESEND_EMAIL_REQUEST]: resendEmail },
  logout: { [LogoutTypes.LOGOUT_REQUEST]: postLogout },
  cognitoSignIn: {
    [CognitoSignInTypes.SIGN_IN_REQUEST]: local(signIn),
    [CognitoSignInTypes.SIGN_IN_SOCIAL_REQUEST]: local(signInSocial),
    [CognitoSignInTypes.SIGN_IN_CHANGE_SOCIAL_REQUEST]: local(signInChangeSocial),
    [CognitoSignInTypes.GET_USER_REQUEST]: local(getUser),
  },
  cognitoSignOut: { [CognitoSignOutTypes.SIGN_OUT_REQUEST]: local(signOut) },
  cognitoSignUp: {
    [CognitoSignUpTypes.SIGN_UP_REQUEST]: local(signUp),
    [CognitoSignUpTypes.SIGN_UP_CONFIRM_REQUEST]: local(signUpConfirm),
  },
  cognitoVerify: {
    [CognitoVerifyTypes.VERIFY_REQUEST]: local(verify),
    [CognitoVerifyTypes.VERIFY_USER_REQUEST]: local(verifyUser),
    [CognitoVerifyTypes.VERIFY_SUBMIT_REQUEST]: local(verifySubmit),
  },
  cognitoPasswordChange: { [CognitoPasswordChangeTypes.CHANGE_PASSWORD_REQUEST]: local(changePassword) },
  cognitoPasswordForgot: {
    [CognitoPasswordForgotTypes.FORGOT_PASSWORD_REQUEST]: local(forgotPassword),
    [CognitoPasswordForgotTypes.FORGOT_PASSWORD_SUBMIT_REQUEST]: local(forgotPasswordSubmit),
  },
  ...stateBindings,
};

/**
 * Ends a worker with the customer whose request it serves: it would send its next step for the following one, and
 * answer to them. An exception that reached the runner would end every binding for good.
 */
function* runAlone(slice: keyof RootState, worker: Worker<never>, api: Endpoints, action: Action): Steps {
  try {
    // The worker is bound to this action's type, so the action is the one it expects.
    yield race([call(worker, api, action as never), take(watchSlice(slice))]);
  } catch (error) {
    crashReporter.captureError(error);
  }
}

export function* root(api: Endpoints): Steps {
  const slices = Object.entries(bindings) as [keyof RootState, SliceWorkers][];
  yield all(
    slices.flatMap(([slice, workers]) =>
      Object.entries(workers).map(([type, worker]) => takeLatest(type, runAlone, slice, worker, api)),
    ),
  );
}
