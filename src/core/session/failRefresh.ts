import type { AppError } from '@/core/errors/AppError';
import { CognitoErrorCode } from '@/core/errors/errorCodes';
import { TransformErrorTimeOut } from '@/core/errors/TransformErrorResponse';
import { store } from '@/core/store/storeHandle';
import { CognitoSignInActions } from './cognitoSignIn';

export const SESSION_REFUSED = { code: CognitoErrorCode.RefreshToken };

/**
 * Ends a refresh that gave no token, and gives what its callers fail with: never an `Error`, which would pass
 * for a lost answer. Only a refusal ends the session; an outage is the general error.
 */
export function failRefresh(isRefused: boolean): AppError {
  const { getCurrentSessionError, getCurrentSessionCancel } = CognitoSignInActions;
  store.dispatch(isRefused ? getCurrentSessionError() : getCurrentSessionCancel());
  return isRefused ? SESSION_REFUSED : TransformErrorTimeOut();
}
