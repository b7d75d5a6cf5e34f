/*
 * Answers permission questions from the virtual device's options and records the requests; storage
 * needs a permission only on Android below API level 29.
 */
import { device } from './device';
import type { Permissions } from './permissions';
import type { Permission } from './types';
import { virtualDevice } from './virtual-device/virtualDevice';

const isNeeded = (permission: Permission) =>
  permission !== 'storage' || (device.os === 'android' && device.apiLevel < 29);

export const permissions: Permissions = {
  check: async (permission) =>
    isNeeded(permission) ? (virtualDevice.options.permissions[permission] ?? 'denied') : 'granted',
  async request(permission) {
    if (!isNeeded(permission)) return 'granted';
    virtualDevice.records.permissionRequests.push(permission);
    // Without a configured answer a check says "denied" but a request is granted, as if the
    // customer had agreed.
    const answer = virtualDevice.options.permissions[permission] ?? 'granted';
    virtualDevice.setPermission(permission, answer);
    return answer;
  },
};
