import { CognitoSignInActions } from '@/core/session/cognitoSignIn';
import { store } from '@/core/store/storeHandle';

// Screens watch the flag fall, so they must first get to draw it raised.
const FALL_DELAY_MS = 300;

/** Makes the tab screens show the session-expired alert. */
export function signalSessionExpired(): void {
  store.dispatch(CognitoSignInActions.getCurrentSessionRequest());
  setTimeout(() => store.dispatch(CognitoSignInActions.getCurrentSessionError()), FALL_DELAY_MS);
}
