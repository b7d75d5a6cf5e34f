import {
  addUpdatesStateChangeListener,
  checkForUpdateAsync,
  fetchUpdateAsync,
  isEmbeddedLaunch,
  isEnabled,
  reloadAsync,
  UpdateCheckResultNotAvailableReason,
  updateId,
} from 'expo-updates';
import { storage } from './storage';
import type { UpdateStatus } from './types';

export interface UpdateListener {
  onStatus(status: UpdateStatus): void;
  /** The share of the download that has arrived, from 0 to 1. */
  onProgress(share: number): void;
}

export interface ScriptUpdates {
  /** True once, on the first run of a newly installed script. */
  isFirstRun(): Promise<boolean>;
  /** Checks for a script and installs it for the next start. It never restarts by itself, and never rejects. */
  sync(listener: UpdateListener): Promise<void>;
  restart(): Promise<void>;
}

const LAST_RUN_KEY = 'lastRunScript';

async function install({ onStatus, onProgress }: UpdateListener): Promise<UpdateStatus> {
  const check = await checkForUpdateAsync();
  if (!check.isAvailable && !check.isRollBackToEmbedded) {
    return check.reason === UpdateCheckResultNotAvailableReason.UPDATE_PREVIOUSLY_FAILED
      ? 'ignored'
      : 'upToDate';
  }
  onStatus('downloading');
  const progress = addUpdatesStateChangeListener(({ context }) => onProgress(context.downloadProgress));
  const fetched = await fetchUpdateAsync().finally(() => progress.remove());
  if (!fetched.isNew && !fetched.isRollBackToEmbedded) return 'ignored';
  onStatus('installing');
  return 'installed';
}

export const scriptUpdates: ScriptUpdates = {
  async isFirstRun() {
    if (!updateId || isEmbeddedLaunch) return false;
    if ((await storage.getItem(LAST_RUN_KEY).catch(() => updateId)) === updateId) return false;
    await storage.setItem(LAST_RUN_KEY, updateId);
    return true;
  },
  async sync(listener) {
    listener.onStatus('checking');
    listener.onStatus(isEnabled ? await install(listener).catch(() => 'error' as const) : 'upToDate');
  },
  restart: () => reloadAsync(),
};
