/*
 * Holds the state of the simulated phone and the controls that drive it. Stored options are laid
 * over the defaults once, at load; after that the controls either change the options in place or
 * send a signal to subscribers. Loading the module also puts the device on `window`, wraps the
 * page's requests and turns on mouse scrolling.
 */
import { scrollByMouse } from './mouseScrolling';
import { cutNetworkWhile } from './network';
import { signals } from './signals';
import type { VirtualDevice, VirtualDeviceOptions } from './types';

const OPTIONS_KEY = 'virtualDevice';

const DEFAULTS: VirtualDeviceOptions = {
  os: 'android',
  apiLevel: 34,
  appVersion: '1.0.0',
  flags: {},
  permissions: {},
  position: { latitude: -6.1754, longitude: 106.8272 },
  online: true,
  launchLink: null,
  launchPush: null,
  pushToken: 'virtual-device-push-token',
  updateScript: ['upToDate'],
  isFirstRunOfUpdate: false,
  pickedImage: 'ask',
};

function storedOptions(): Partial<VirtualDeviceOptions> {
  try {
    return JSON.parse(localStorage.getItem(OPTIONS_KEY) ?? '{}');
  } catch {
    return {};
  }
}

const options = { ...DEFAULTS, ...storedOptions() };

function configure(changes: Partial<VirtualDeviceOptions>) {
  Object.assign(options, changes);
  // Writes only the stored fields and the changes, so options never configured keep following
  // `DEFAULTS`.
  localStorage.setItem(OPTIONS_KEY, JSON.stringify({ ...storedOptions(), ...changes }));
  // Comes after the assignment, so a listener that reads `options.online` sees the new value.
  if ('online' in changes) signals.connection.emit();
}

function pressBack() {
  // Android gives the key to an open modal, never to the app's listeners. On the web a modal closes by Escape.
  if (document.querySelector('[aria-modal="true"]')) {
    document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  } else if (!signals.back.offer()) {
    // No listener answered true, so leaving the app is recorded; the page itself stays open.
    virtualDevice.records.system.push('exit');
  }
}

export const virtualDevice: VirtualDevice = {
  options,
  records: {
    openedLinks: [],
    shares: [],
    downloads: [],
    clipboard: [],
    toasts: [],
    permissionRequests: [],
    topics: [],
    analytics: [],
    crashLog: [],
    crashReports: [],
    system: [],
  },
  configure,
  // Spreads the current permissions first, because `configure` replaces the whole map.
  setPermission: (permission, status) =>
    configure({ permissions: { ...options.permissions, [permission]: status } }),
  setPosition: (position) => configure({ position }),
  setOnline: (online) => configure({ online }),
  setAppState: signals.appState.emit,
  setKeyboardHeight: signals.keyboard.emit,
  pressBack,
  openLink: signals.link.emit,
  tapPush: signals.pushTap.emit,
  receivePush: signals.pushMessage.emit,
  scanQr: signals.qr.emit,
  pullToRefresh: () => void signals.pull.offer(),
  moveMap: (centre) => void signals.mapMove.offer(centre),
  reportUpdate: signals.updateStatus.emit,
  reportUpdateProgress: signals.updateProgress.emit,
};

window.virtualDevice = virtualDevice;
// Asked anew at each request, so `setOnline` takes effect without a reload.
cutNetworkWhile(() => !options.online);
scrollByMouse();
