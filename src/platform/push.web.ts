import { permissions } from './permissions';
import type { Push } from './push';
import { signals } from './virtual-device/signals';
import { virtualDevice } from './virtual-device/virtualDevice';

const { options, records } = virtualDevice;

export const push: Push = {
  requestPermission: async () => (await permissions.request('notifications')) === 'granted',
  getToken: async () => options.pushToken ?? '',
  subscribeToTopic: async (topic) => void records.topics.push({ topic, isSubscribed: true }),
  unsubscribeFromTopic: async (topic) => void records.topics.push({ topic, isSubscribed: false }),
  async getInitialNotification() {
    const message = options.launchPush;
    if (message) virtualDevice.configure({ launchPush: null });
    return message;
  },
  onNotificationOpened: signals.pushTap.subscribe,
  onMessage: signals.pushMessage.subscribe,
  // The virtual device has no tray.
  removeDeliveredNotifications: async () => {},
};
