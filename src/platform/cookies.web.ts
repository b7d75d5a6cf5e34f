/*
 * Clearing is only noted in the virtual device's records; no browser cookie is touched.
 */
import type { Cookies } from './cookies';
import { virtualDevice } from './virtual-device/virtualDevice';

export const cookies: Cookies = {
  clearAll: async () => void virtualDevice.records.system.push('clearCookies'),
};
