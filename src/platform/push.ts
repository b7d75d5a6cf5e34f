import {
  getInitialNotification,
  getMessaging,
  getToken,
  isDeviceRegisteredForRemoteMessages,
  onMessage,
  onNotificationOpenedApp,
  registerDeviceForRemoteMessages,
  subscribeToTopic,
  unsubscribeFromTopic,
} from '@react-native-firebase/messaging';
import { dismissAllNotificationsAsync } from 'expo-notifications';
import { hasFirebase, quietly } from './firebase';
import { permissions } from './permissions';
import type { PushMessage, Unsubscribe } from './types';
import { withDeadline } from './withDeadline';

/** No call rejects. */
export interface Push {
  /** True only for a full permission, not for a provisional one. */
  requestPermission(): Promise<boolean>;
  /** Registers the device first where it must. Answers "" when the token cannot be read. */
  getToken(): Promise<string>;
  subscribeToTopic(topic: string): Promise<void>;
  unsubscribeFromTopic(topic: string): Promise<void>;
  /** The notification whose tap started the app. */
  getInitialNotification(): Promise<PushMessage | null>;
  onNotificationOpened(listener: (message: PushMessage) => void): Unsubscribe;
  /** Messages that arrive while the app is in front. */
  onMessage(listener: (message: PushMessage) => void): Unsubscribe;
  removeDeliveredNotifications(): Promise<void>;
}

// Signing out waits for the token, and on a poor connection the SDK keeps trying to get one.
const TOKEN_TIMEOUT_MS = 5000;

async function readToken(): Promise<string> {
  const messaging = getMessaging();
  if (!isDeviceRegisteredForRemoteMessages(messaging)) await registerDeviceForRemoteMessages(messaging);
  return getToken(messaging);
}

function toMessage({ messageId, data }: { messageId?: string; data?: Record<string, unknown> }): PushMessage {
  return { messageId, data: { url: typeof data?.url === 'string' ? data.url : undefined } };
}

const listenTo = (source: typeof onMessage) => (listener: (message: PushMessage) => void) =>
  hasFirebase() ? source(getMessaging(), (message) => listener(toMessage(message))) : () => {};

export const push: Push = {
  requestPermission: async () => hasFirebase() && (await permissions.request('notifications')) === 'granted',
  getToken: () => withDeadline(readToken(), TOKEN_TIMEOUT_MS).catch(() => ''),
  subscribeToTopic: (topic) => quietly(() => subscribeToTopic(getMessaging(), topic)),
  unsubscribeFromTopic: (topic) => quietly(() => unsubscribeFromTopic(getMessaging(), topic)),
  async getInitialNotification() {
    try {
      const message = await getInitialNotification(getMessaging());
      return message ? toMessage(message) : null;
    } catch {
      return null;
    }
  },
  onNotificationOpened: listenTo(onNotificationOpenedApp),
  onMessage: listenTo(onMessage),
  removeDeliveredNotifications: () => quietly(dismissAllNotificationsAsync),
};
