/*
 * Appends lines to the virtual device's records, where a user id becomes a line such as "USER 42".
 */
import type { CrashLog } from './crashLog';
import { virtualDevice } from './virtual-device/virtualDevice';

export const crashLog: CrashLog = {
  log: (line) => void virtualDevice.records.crashLog.push(line),
  setUserId: (id) => crashLog.log(`USER ${id}`),
};
