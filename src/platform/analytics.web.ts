/*
 * Adds each event to the virtual device's records, with a screen view stored as an ordinary
 * `screen_view` event.
 */
import type { Analytics } from './analytics';
import { virtualDevice } from './virtual-device/virtualDevice';

export const analytics: Analytics = {
  logEvent: (name, params) => void virtualDevice.records.analytics.push({ name, params }),
  logScreenView: (name) => analytics.logEvent('screen_view', { screen_name: name, screen_class: name }),
};
