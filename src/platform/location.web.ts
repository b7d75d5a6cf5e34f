/*
 * Answers with the virtual device's configured position, and rejects when there is none or when
 * the permission is neither granted nor limited.
 */
import type { Location } from './location';
import { virtualDevice } from './virtual-device/virtualDevice';

export const location: Location = {
  async getCurrentPosition() {
    const { position, permissions } = virtualDevice.options;
    const isAllowed = permissions.location === 'granted' || permissions.location === 'limited';
    if (!isAllowed || !position) throw new Error('The position is not available');
    return position;
  },
};
