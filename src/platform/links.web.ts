/*
 * Plays a phone's links in the browser: the first one comes from the virtual device's options, and
 * an address that may be opened is recorded instead of leaving the page.
 */
import type { Links } from './links';
import { showToast } from './virtual-device/dom';
import { signals } from './virtual-device/signals';
import { virtualDevice } from './virtual-device/virtualDevice';
import { isOpenableAddress } from './webAddress';

/**
 * Read once as the module loads; the option is then set to null, while this constant keeps
 * answering `getInitialUrl`.
 */
const { launchLink } = virtualDevice.options;
if (launchLink) virtualDevice.configure({ launchLink: null });

export const links: Links = {
  getInitialUrl: async () => launchLink,
  subscribe: signals.link.subscribe,
  async open(url) {
    if (!isOpenableAddress(url)) return false;
    virtualDevice.records.openedLinks.push(url);
    // The system hands a link of the app's own scheme back to it.
    if (url.startsWith('torvak:')) setTimeout(() => signals.link.emit(url));
    else showToast('The phone opens another app');
    return true;
  },
  async openAppSettings() {
    virtualDevice.records.system.push('openSettings');
    showToast('The phone opens its settings');
    return true;
  },
};
