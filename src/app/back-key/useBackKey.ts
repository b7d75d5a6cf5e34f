/*
 * Feeds back presses and navigation changes into one exit guard. A press on an exit screen is
 * judged at once; elsewhere it goes back, and is judged if an exit screen is reached within the
 * guard's window.
 */
import { useEffect } from 'react';
import { store } from '@/core/store/storeHandle';
import { translate } from '@/i18n/translator';
import { navigator } from '@/navigation/navigator';
import { backKey } from '@/platform/backKey';
import { systemToast } from '@/platform/systemToast';
import { createExitGuard, isOnExitScreen } from './exitRules';

/**
 * The reset leaves the splash screen in place for a return to a process that is still alive.
 */
function leaveApplication() {
  backKey.exitApp();
  navigator.reset('MySplashScreen');
}

function listenToBackKey() {
  const guard = createExitGuard({
    warn: () => systemToast.show(translate('back_to_exit')),
    exit: leaveApplication,
  });
  let onExitScreen = isOnExitScreen(store.getState().nav);

  const stopWatching = store.subscribe(() => {
    const wasOnExitScreen = onExitScreen;
    onExitScreen = isOnExitScreen(store.getState().nav);
    // Only arriving counts: store changes while staying on an exit screen judge nothing.
    if (onExitScreen && !wasOnExitScreen) guard.judge();
  });
  const stopListening = backKey.subscribe(() => {
    // Recorded before it is judged, since the guard compares the latest press with the pending
    // one.
    guard.recordPress();
    if (onExitScreen) guard.judge();
    else navigator.goBack();
    // Marks the press as handled, so Android's default action does not follow.
    return true;
  });

  return () => {
    stopWatching();
    stopListening();
  };
}

/** Takes every back press that no screen or sheet has taken: those register later, and so are asked first. */
export function useBackKey(): void {
  useEffect(listenToBackKey, []);
}
