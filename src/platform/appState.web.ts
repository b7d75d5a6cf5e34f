/*
 * Keeps the app's status from the `appState` signal, into which changes of the tab's visibility
 * are fed as well.
 */
import type { AppStateFacility } from './appState';
import type { AppStatus } from './types';
import { signals } from './virtual-device/signals';

/**
 * Read directly, as no `visibilitychange` event announces the state in which the page starts.
 */
let current: AppStatus = document.hidden ? 'background' : 'active';

signals.appState.subscribe((status) => {
  current = status;
});
document.addEventListener('visibilitychange', () =>
  signals.appState.emit(document.hidden ? 'background' : 'active'),
);

export const appState: AppStateFacility = {
  current: () => current,
  subscribe: signals.appState.subscribe,
};
