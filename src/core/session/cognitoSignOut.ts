/*
 * Tracks a sign-out from request to outcome. The request may bring a follow-up action, which waits
 * in the data field while the sign-out runs and is cleared on success.
 */
import type { Action } from '@reduxjs/toolkit';
import type { AppError } from '@/core/errors/AppError';
import { createActions, typesOf, withData, withError, withPayload } from '@/core/store/actions';
import { failure, success } from '@/core/store/requestSlice';
import { sliceReducer } from '@/core/store/sliceReducer';
import { type IdentityFlowState, load, NOT_STARTED } from './identityFlow';

declare module '@/core/store/RootState' {
  interface RootState {
    cognitoSignOut: IdentityFlowState<null>;
  }
}

export const CognitoSignOutActions = createActions({
  /** Takes an action to dispatch once the sign-out is done. */
  signOutRequest: withData<Action | undefined>(),
  signOutSuccess: withPayload<null>(),
  signOutError: withError<AppError>(),
});

export const CognitoSignOutTypes = typesOf(CognitoSignOutActions);

/**
 * The type argument is needed because NOT_STARTED is a constant of nulls, from which the wider
 * state could not be inferred. Success carries null too, so only the flags tell that a sign-out is
 * done.
 */
export const cognitoSignOutReducer = sliceReducer<IdentityFlowState<null>>(NOT_STARTED, (on) => {
  on(CognitoSignOutActions.signOutRequest, load);
  // The follow-up action carries a social account's tokens.
  on(CognitoSignOutActions.signOutSuccess, (state, action) => ({ ...success(state, action), data: null }));
  on(CognitoSignOutActions.signOutError, failure);
});
