/*
 * Tracks the sign-up and the confirmation of its code in one slice. Both steps share the request
 * data and the fetching and failure flags, but have separate fields for result and error. The
 * sign-up request also reaches the sign-in slice, which clears its data on it.
 */
import type { AppError } from '@/core/errors/AppError';
import type { SignUpResult } from '@/core/identity/IdentityUser';
import { createActions, typesOf, withData, withError, withPayload } from '@/core/store/actions';
import { failure, success } from '@/core/store/requestSlice';
import { sliceReducer } from '@/core/store/sliceReducer';
import { type IdentityFlowState, load, NOT_STARTED } from './identityFlow';

export interface SignUpForm {
  full_name: string;
  /**
   * Reaches the worker through the action alone, as load keeps it out of the state.
   */
  password: string;
  email: string;
  /**
   * The worker sends it within the client metadata, not as an attribute of the user.
   */
  phone_number: string;
  /**
   * Not sent with the sign-up; the worker keeps it in the register entry of the address.
   */
  newsletter: boolean;
}

/** The payload is empty when an earlier try, whose answer was lost, has made the account. */
interface CognitoSignUpState extends IdentityFlowState<Partial<SignUpResult>> {
  readonly confirmPayload: string | null;
  readonly confirmError: AppError | null;
}

declare module '@/core/store/RootState' {
  interface RootState {
    cognitoSignUp: CognitoSignUpState;
  }
}

export const CognitoSignUpActions = createActions({
  signUpRequest: withData<SignUpForm>(),
  signUpSuccess: withPayload<Partial<SignUpResult>>(),
  signUpError: withError<AppError>(),
  signUpConfirmRequest: withData<{ username: string; authenticationCode: string }>(),
  signUpConfirmSuccess: withPayload<string>(),
  signUpConfirmError: withError<AppError>(),
});

export const CognitoSignUpTypes = typesOf(CognitoSignUpActions);

const INITIAL_STATE: CognitoSignUpState = {
  ...NOT_STARTED,
  confirmPayload: null,
  confirmError: null,
};

export const cognitoSignUpReducer = sliceReducer(INITIAL_STATE, (on) => {
  const actions = CognitoSignUpActions;

  on(actions.signUpRequest, load);
  on(actions.signUpSuccess, success);
  on(actions.signUpError, failure);

  // Clears the sign-up result through load, so whatever is needed from it must be read before the
  // confirmation starts.
  on(actions.signUpConfirmRequest, load);
  on(actions.signUpConfirmSuccess, (_state, { payload }) => ({
    isFetching: false,
    isFailure: false,
    confirmPayload: payload,
    confirmError: null,
  }));
  // Sets the shared failure flag; confirmError tells that the confirmation failed rather than the
  // sign-up.
  on(actions.signUpConfirmError, (_state, { error }) => ({
    isFetching: false,
    isFailure: true,
    confirmError: error,
  }));
});
