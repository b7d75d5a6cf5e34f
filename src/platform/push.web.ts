/*
 * Plays push messages in the browser. The token and the notification that started the app come
 * from the virtual device's options, topic changes go to its records, and taps and messages arrive
 * through signals.
 */
import { permissions } from './permissions';
import type { Push } from './push';
import { signals } from './virtual-device/signals';
import { virtualDevice } from './virtual-device/virtualDevice';

const { options, records } = virtualDevice;

export const push: Push = {
  // A "limited" permission counts as no here.
  requestPermission: async () => (await permissions.request('notifications')) === 'granted',
  getToken: async () => options.pushToken ?? '',
  subscribeToTopic: async (topic) => void records.topics.push({ topic, isSubscribed: true }),
  unsubscribeFromTopic: async (topic) => void records.topics.push({ topic, isSubscribed: false }),
  async getInitialNotification() {
    if (!options.launchPush) return null;
    // The options are spread last, so a `messageId` among them would win over "launch".
    const message = { messageId: 'launch', ...options.launchPush };
    virtualDevice.configure({ launchPush: null });
    // iOS reports this tap as an event too.
    if (options.os === 'ios') setTimeout(() => signals.pushTap.emit(message));
    return message;
  },
  onNotificationOpened: signals.pushTap.subscribe,
  onMessage: signals.pushMessage.subscribe,
  // The virtual device has no tray.
  removeDeliveredNotifications: async () => {},
};
