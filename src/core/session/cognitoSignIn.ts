/*
 * Holds the identity user with the session tokens, the progress of signing in, the state of the
 * session refresh, the register entries of sign-ups and the actions saved under an id. Sign-in
 * requests go through load, and a success stores the user. A refresh begins with
 * getCurrentSessionRequest and has its own flags, so it does not show as a sign-in; success, error
 * or cancel settles them. The selectors read the user and the refresh state for the other session
 * code.
 */
import type { Action } from '@reduxjs/toolkit';
import type { AppError } from '@/core/errors/AppError';
import type { IdentityUser, SocialProvider } from '@/core/identity/IdentityUser';
import { createActions, typesOf, withData, withError, withNothing, withPayload } from '@/core/store/actions';
import type { RootState } from '@/core/store/RootState';
import { failure, success } from '@/core/store/requestSlice';
import { sliceReducer } from '@/core/store/sliceReducer';
import { CognitoSignUpActions } from './cognitoSignUp';
import { type IdentityFlowState, load, NOT_STARTED } from './identityFlow';

/** What a sign-up remembers for an e-mail address until it is verified. */
interface DataRegisterEntry {
  readonly isSubscribeNewsletter: boolean;
  readonly isNeedVerify: boolean;
  /** The name and number of the try that may have made the account. Earlier versions kept none. */
  readonly attributes?: string;
}

interface CognitoSignInState extends IdentityFlowState<IdentityUser> {
  readonly isFetchingCurrentSession: boolean;
  /** Its rise is the session-expired signal. */
  readonly isFailureCurrenntSession: boolean;
  /** By lower-cased e-mail address. */
  readonly dataRegister: Readonly<Partial<Record<string, DataRegisterEntry>>>;
  /**
   * The actions saved under one id, in the order they came.
   */
  readonly lastAction: { readonly id: string; readonly actions: readonly Action[] } | null;
}

declare module '@/core/store/RootState' {
  interface RootState {
    cognitoSignIn: CognitoSignInState;
  }
}

export const CognitoSignInActions = createActions({
  signInRequest: withData<{ username: string; password: string }>(),
  signInSuccess: withPayload<IdentityUser>(),
  signInError: withError<AppError>(),
  signInSocialRequest: withData<SocialProvider>(),
  signInSocialCancel: withNothing,
  signInChangeSocialRequest: withData<{ email?: string | null; userCognito: IdentityUser }>(),
  getUserRequest: withNothing,
  getUserSuccess: withPayload<IdentityUser | null>(),
  getUserError: withError<AppError>(),
  getCurrentSessionRequest: withData<undefined>(),
  getCurrentSessionSuccess: withPayload<IdentityUser>(),
  getCurrentSessionError: withError<AppError | undefined>(),
  /** The refresh got no verdict, so the session goes on. */
  getCurrentSessionCancel: withNothing,
  saveDataRegisterRequest: withData<{ email: string; data: DataRegisterEntry }>(),
  deleteDataRegisterRequest: withData<{ email: string }>(),
  saveLastAction: withPayload<{ id: string; nextAction: Action }>(),
});

export const CognitoSignInTypes = typesOf(CognitoSignInActions);

const INITIAL_STATE: CognitoSignInState = {
  ...NOT_STARTED,
  isFetchingCurrentSession: false,
  isFailureCurrenntSession: false,
  dataRegister: {},
  lastAction: null,
};

export const cognitoSignInReducer = sliceReducer(INITIAL_STATE, (on) => {
  const actions = CognitoSignInActions;

  // Leaves the username in data without the password. The sign-up worker takes data other than
  // null as a sign its own sign-in is no longer needed.
  on(actions.signInRequest, load);
  on(actions.signInSocialRequest, load);
  // Here load drops userCognito, so that the data keeps at most the e-mail address.
  on(actions.signInChangeSocialRequest, load);
  on(actions.getUserRequest, load);
  // So that its worker can tell whether a sign-in has been asked for since.
  on(CognitoSignUpActions.signUpRequest, () => ({ data: null }));
  // All three bring a complete user, so a plain sign-in also lowers the session-expired flag that
  // a refused refresh raised.
  on([actions.getUserSuccess, actions.signInSuccess, actions.getCurrentSessionSuccess], (state, action) => ({
    ...success(state, action),
    isFetchingCurrentSession: false,
    isFailureCurrenntSession: false,
  }));
  on(actions.signInError, failure);
  // Ends the attempt by the failure path with a null error, so there is nothing to report to the
  // customer.
  on(actions.signInSocialCancel, (state) => failure(state, { error: null }));
  // Forgets the user and leaves the error itself unstored.
  on(actions.getUserError, () => ({ isFetching: false, isFailure: true, payload: null }));

  on(actions.getCurrentSessionRequest, () => ({
    isFetchingCurrentSession: true,
    isFailureCurrenntSession: false,
  }));
  // The payload is untouched: the user and the old tokens stay readable, and the flag alone tells
  // that the session is over.
  on(actions.getCurrentSessionError, () => ({
    isFetchingCurrentSession: false,
    isFailureCurrenntSession: true,
  }));
  // The request has already lowered the failure flag, so an outage leaves it down and raises no
  // session-expired signal.
  on(actions.getCurrentSessionCancel, () => ({ isFetchingCurrentSession: false }));

  // Replaces the whole entry of that address, so a caller must pass every field it wants kept. The
  // key is used as given and has to be lower-cased beforehand.
  on(actions.saveDataRegisterRequest, ({ dataRegister }, { data }) => ({
    dataRegister: { ...dataRegister, [data.email]: data.data },
  }));
  on(actions.deleteDataRegisterRequest, ({ dataRegister }, { data }) => {
    const { [data.email]: _deleted, ...others } = dataRegister;
    return { dataRegister: others };
  });
  // Collects actions while the id stays the same and starts afresh when it changes: after X and Y
  // under id 1 the list is [X, Y], and Z under id 2 makes it [Z].
  on(actions.saveLastAction, ({ lastAction }, { payload: { id, nextAction } }) => ({
    lastAction: { id, actions: [...(lastAction?.id === id ? lastAction.actions : []), nextAction] },
  }));
});

const getUser = (state: RootState) => state.cognitoSignIn.payload;

export const CognitoSignInSelectors = {
  getUser,
  // Undefined when there is no user. The optional chaining covers only that case; a stored user
  // must have a session with its tokens.
  getAccessToken: (state: RootState) => getUser(state)?.signInUserSession.accessToken.jwtToken,
  getRefreshToken: (state: RootState) => getUser(state)?.signInUserSession.refreshToken.token,
  getEmail: (state: RootState) => getUser(state)?.attributes.email,
  isUserVerified: (state: RootState) => getUser(state)?.attributes.email_verified,
  /** Each further refusal lowers the failure flag for as long as its own check takes. */
  isSessionGone: ({ cognitoSignIn }: RootState) =>
    cognitoSignIn.isFailureCurrenntSession || cognitoSignIn.isFetchingCurrentSession,
  getLastAction: (state: RootState) => state.cognitoSignIn.lastAction,
};
