/*
 * Holding and hiding are only noted, in order, in the virtual device's system records.
 */
import type { LaunchScreen } from './launchScreen';
import { virtualDevice } from './virtual-device/virtualDevice';

export const launchScreen: LaunchScreen = {
  hold: () => void virtualDevice.records.system.push('showLaunchScreen'),
  hide: () => void virtualDevice.records.system.push('hideLaunchScreen'),
};
