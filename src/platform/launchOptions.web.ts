/*
 * Gives the address that served the page and the flags from the virtual device's options.
 */
import type { LaunchOptions } from './launchOptions';
import { virtualDevice } from './virtual-device/virtualDevice';

export const launchOptions: LaunchOptions = {
  origin: window.location.origin,
  flagOverrides: virtualDevice.options.flags,
};
