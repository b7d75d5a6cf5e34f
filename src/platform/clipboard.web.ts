import type { Clipboard } from './clipboard';
import { virtualDevice } from './virtual-device/virtualDevice';

export const clipboard: Clipboard = {
  async copy(text) {
    virtualDevice.records.clipboard.push(text);
    // The desktop's clipboard is a convenience that the browser may refuse.
    navigator.clipboard?.writeText(text).catch(() => {});
    return true;
  },
};
