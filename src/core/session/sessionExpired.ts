import { CognitoSignInActions } from '@/core/session/cognitoSignIn';
import { watchSession } from '@/core/session/sessionWatch';
import { store } from '@/core/store/storeHandle';

// The alert watches the failure flag rise, so it must first get to draw it lowered.
const RISE_DELAY_MS = 300;

/** Raises the session-expired alert. */
export function signalSessionExpired(): void {
  const hasEnded = watchSession();
  store.dispatch(CognitoSignInActions.getCurrentSessionRequest());
  setTimeout(
    () => hasEnded() || store.dispatch(CognitoSignInActions.getCurrentSessionError()),
    RISE_DELAY_MS,
  );
}
