/*
 * Acts out a script update in the browser. `sync` connects the listener to the update signals,
 * then plays the statuses from the virtual device's options, and resolves when one of the last
 * statuses arrives.
 */
import type { ScriptUpdates } from './scriptUpdates';
import type { Unsubscribe, UpdateStatus } from './types';
import { signals } from './virtual-device/signals';
import { virtualDevice } from './virtual-device/virtualDevice';

const STEP_MS = 600;
const LAST_STATUSES: UpdateStatus[] = ['installed', 'ignored', 'upToDate', 'error'];

let runningSync: Unsubscribe[] = [];

async function playScript() {
  for (const status of virtualDevice.options.updateScript) {
    signals.updateStatus.emit(status);
    if (status === 'downloading') signals.updateProgress.emit(0.5);
    // Only a status that is not a last one is followed by a pause: "downloading", "installing",
    // "installed" takes 1.2 seconds.
    if (!LAST_STATUSES.includes(status)) await new Promise((resolve) => setTimeout(resolve, STEP_MS));
  }
}

export const scriptUpdates: ScriptUpdates = {
  async isFirstRun() {
    const { isFirstRunOfUpdate } = virtualDevice.options;
    if (isFirstRunOfUpdate) virtualDevice.configure({ isFirstRunOfUpdate: false });
    return isFirstRunOfUpdate;
  },
  sync: ({ onStatus, onProgress }) =>
    new Promise((resolve) => {
      // A new call takes the signals over, so the listener of the call before hears nothing of
      // this run.
      for (const stop of runningSync) stop();
      runningSync = [
        signals.updateProgress.subscribe(onProgress),
        signals.updateStatus.subscribe((status) => {
          // Configured before the listener hears of it, since that may restart at once.
          if (status === 'installed')
            virtualDevice.configure({ updateScript: ['upToDate'], isFirstRunOfUpdate: true });
          onStatus(status);
          if (LAST_STATUSES.includes(status)) resolve();
        }),
      ];
      onStatus('checking');
      void playScript();
    }),
  restart: async () => window.location.reload(),
};
