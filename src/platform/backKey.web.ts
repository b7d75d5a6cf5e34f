/*
 * Takes back presses from a signal, and merely records a request to exit.
 */
import type { BackKey } from './backKey';
import { signals } from './virtual-device/signals';
import { virtualDevice } from './virtual-device/virtualDevice';

export const backKey: BackKey = {
  subscribe: signals.back.subscribe,
  exitApp: () => void virtualDevice.records.system.push('exit'),
};
