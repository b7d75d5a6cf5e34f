/*
 * Records a toast's text and then draws it, but does neither unless `device.os` is Android.
 */
import { device } from './device';
import type { SystemToast } from './systemToast';
import { showToast } from './virtual-device/dom';
import { virtualDevice } from './virtual-device/virtualDevice';

export const systemToast: SystemToast = {
  show(message) {
    if (device.os !== 'android') return;
    virtualDevice.records.toasts.push(message);
    showToast(message);
  },
};
