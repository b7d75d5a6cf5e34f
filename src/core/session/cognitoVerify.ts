/*
 * Tracks the verification of an e-mail address in two steps: asking for a code, for the current
 * user or a given one, and submitting it. Unlike the sign-up and forgotten-password slices, it
 * gives the submit its own data, flags, result and error, so the two steps can be told apart while
 * either runs.
 */
import type { AppError } from '@/core/errors/AppError';
import type { IdentityUser } from '@/core/identity/IdentityUser';
import { createActions, typesOf, withData, withError, withNothing, withPayload } from '@/core/store/actions';
import { failure, success } from '@/core/store/requestSlice';
import { sliceReducer } from '@/core/store/sliceReducer';
import { type IdentityFlowState, load, NOT_STARTED } from './identityFlow';

interface CognitoVerifyState extends IdentityFlowState<string> {
  readonly dataSubmit: { readonly code: string } | null;
  readonly isFetchingSubmit: boolean;
  readonly isFailureSubmit: boolean;
  readonly payloadSubmit: string | null;
  readonly errorSubmit: AppError | null;
}

declare module '@/core/store/RootState' {
  interface RootState {
    cognitoVerify: CognitoVerifyState;
  }
}

export const CognitoVerifyActions = createActions({
  verifyRequest: withNothing,
  verifySuccess: withPayload<string>(),
  verifyError: withError<AppError>(),
  verifyUserRequest: withData<IdentityUser>(),
  verifyUserSuccess: withPayload<string>(),
  verifyUserError: withError<AppError>(),
  verifySubmitRequest: withData<{ code: string }>(),
  verifySubmitSuccess: withPayload<string>(),
  verifySubmitError: withError<AppError>(),
});

export const CognitoVerifyTypes = typesOf(CognitoVerifyActions);

/**
 * Overrides the nulls of NOT_STARTED, so both flags of the first step are false from the start.
 */
const INITIAL_STATE: CognitoVerifyState = {
  ...NOT_STARTED,
  isFetching: false,
  isFailure: false,
  dataSubmit: null,
  isFetchingSubmit: false,
  isFailureSubmit: false,
  payloadSubmit: null,
  errorSubmit: null,
};

export const cognitoVerifyReducer = sliceReducer(INITIAL_STATE, (on) => {
  const actions = CognitoVerifyActions;

  on(actions.verifyRequest, load);
  on(actions.verifyUserRequest, load);
  // The two ways of asking for a code share one outcome, so a reader of the state need not know
  // which was used.
  on([actions.verifySuccess, actions.verifyUserSuccess], success);
  on([actions.verifyError, actions.verifyUserError], failure);

  // Also drops the answer of the first step. The failure flag and error of an earlier submit stay
  // until this one is answered.
  on(actions.verifySubmitRequest, (_state, { data }) => ({
    isFetchingSubmit: true,
    dataSubmit: data,
    payload: null,
  }));
  on(actions.verifySubmitSuccess, (_state, { payload }) => ({
    isFetchingSubmit: false,
    isFailureSubmit: false,
    payloadSubmit: payload,
    errorSubmit: null,
  }));
  // Leaves isFailure and error alone, as they belong to the request for a code.
  on(actions.verifySubmitError, (_state, { error }) => ({
    isFetchingSubmit: false,
    isFailureSubmit: true,
    errorSubmit: error,
  }));
});
