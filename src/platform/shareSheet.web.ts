/*
 * Records what would be shared and shows a toast in place of the share sheet.
 */
import type { ShareSheet } from './shareSheet';
import { showToast } from './virtual-device/dom';
import { virtualDevice } from './virtual-device/virtualDevice';

export const shareSheet: ShareSheet = {
  async open(content) {
    virtualDevice.records.shares.push(content);
    showToast('The phone opens its share sheet');
  },
};
