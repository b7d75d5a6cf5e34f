/*
 * Keeps the state of asking for a password-change code: the request stores the address and starts
 * the fetch, and the worker's answer ends it with a code delivery or an error. It has no submit
 * step of its own.
 */
import type { AppError } from '@/core/errors/AppError';
import type { CodeDelivery } from '@/core/identity/IdentityUser';
import { createActions, typesOf, withData, withError, withPayload } from '@/core/store/actions';
import { failure, success } from '@/core/store/requestSlice';
import { sliceReducer } from '@/core/store/sliceReducer';
import { type IdentityFlowState, load, NOT_STARTED } from './identityFlow';

declare module '@/core/store/RootState' {
  // Merges the slice into the shared RootState type, so the key must match the one the reducer is
  // mounted under.
  interface RootState {
    cognitoPasswordChange: IdentityFlowState<CodeDelivery>;
  }
}

export const CognitoPasswordChangeActions = createActions({
  changePasswordRequest: withData<{ email: string }>(),
  changePasswordSuccess: withPayload<CodeDelivery>(),
  changePasswordError: withError<AppError>(),
});

export const CognitoPasswordChangeTypes = typesOf(CognitoPasswordChangeActions);

const INITIAL_STATE: IdentityFlowState<CodeDelivery> = NOT_STARTED;

export const cognitoPasswordChangeReducer = sliceReducer(INITIAL_STATE, (on) => {
  on(CognitoPasswordChangeActions.changePasswordRequest, load);
  on(CognitoPasswordChangeActions.changePasswordSuccess, success);
  on(CognitoPasswordChangeActions.changePasswordError, failure);
});
