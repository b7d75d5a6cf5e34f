import type { Device } from './device';
import { virtualDevice } from './virtual-device/virtualDevice';

const { os, apiLevel, appVersion } = virtualDevice.options;
const isIos = os === 'ios';

export const device: Device = {
  os,
  osVersion: isIos ? '18.0' : '14',
  apiLevel: isIos ? 0 : apiLevel,
  appVersion,
  brand: 'Virtual',
  model: 'Phone',
  locale: navigator.language,
  // The browser's "screen" is the monitor; the viewport is the phone.
  screen: { width: window.innerWidth, height: window.innerHeight },
  supportsAppleSignIn: isIos,
  supportsNativeAnimation: false,
};
