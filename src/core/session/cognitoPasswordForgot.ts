/*
 * Tracks a forgotten password through two steps in one slice: asking for a code, then submitting
 * that code with a new password. Both steps share the fetching and failure flags and the request
 * data, while their results stay in separate fields.
 */
import type { AppError } from '@/core/errors/AppError';
import type { CodeDelivery } from '@/core/identity/IdentityUser';
import { createActions, typesOf, withData, withError, withPayload } from '@/core/store/actions';
import { failure, success } from '@/core/store/requestSlice';
import { sliceReducer } from '@/core/store/sliceReducer';
import { type IdentityFlowState, load, NOT_STARTED } from './identityFlow';

interface CognitoPasswordForgotState extends IdentityFlowState<CodeDelivery> {
  /**
   * Null until a submit succeeds; the worker then gives true, whatever the identity client
   * answered.
   */
  readonly submitPayload: boolean | null;
  readonly submitError: AppError | null;
}

declare module '@/core/store/RootState' {
  interface RootState {
    cognitoPasswordForgot: CognitoPasswordForgotState;
  }
}

export const CognitoPasswordForgotActions = createActions({
  forgotPasswordRequest: withData<{ email: string }>(),
  forgotPasswordSuccess: withPayload<CodeDelivery>(),
  forgotPasswordError: withError<AppError>(),
  forgotPasswordSubmitRequest: withData<{ email: string; code: string; password: string }>(),
  forgotPasswordSubmitSuccess: withPayload<boolean>(),
  forgotPasswordSubmitError: withError<AppError>(),
});

export const CognitoPasswordForgotTypes = typesOf(CognitoPasswordForgotActions);

const INITIAL_STATE: CognitoPasswordForgotState = {
  ...NOT_STARTED,
  submitPayload: null,
  submitError: null,
};

export const cognitoPasswordForgotReducer = sliceReducer(INITIAL_STATE, (on) => {
  const actions = CognitoPasswordForgotActions;

  on(actions.forgotPasswordRequest, load);
  on(actions.forgotPasswordSuccess, success);
  on(actions.forgotPasswordError, failure);

  // Since load also clears the payload, the code delivery of the first step is gone once the
  // submit starts. The stored data keeps the address and the code but not the password.
  on(actions.forgotPasswordSubmitRequest, load);
  on(actions.forgotPasswordSubmitSuccess, (_state, { payload }) => ({
    isFetching: false,
    isFailure: false,
    submitPayload: payload,
    submitError: null,
  }));
  // Goes to submitError, so the error field speaks only for the request for a code.
  on(actions.forgotPasswordSubmitError, (_state, { error }) => ({
    isFetching: false,
    isFailure: true,
    submitError: error,
  }));
});
