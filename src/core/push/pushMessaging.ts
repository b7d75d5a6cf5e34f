import { push } from '@/platform/push';
import type { PushMessage, Unsubscribe } from '@/platform/types';

const BROADCAST_TOPIC = 'all';

type OpenLink = (url: string | undefined) => void;

/** Asks for the permission and, when it is given, joins the broadcast topic. */
export async function registerAppListener(): Promise<void> {
  if (await push.requestPermission()) await push.subscribeToTopic(BROADCAST_TOPIC);
}

/** @public */
export const unSubscribeToTopic = () => push.unsubscribeFromTopic(BROADCAST_TOPIC);

// The phones report a tap twice: as an event, and as the initial notification when that is next asked for.
const openedIds = new Set<string>();

function openOnce({ messageId, data }: PushMessage, open: OpenLink) {
  if (messageId) {
    if (openedIds.has(messageId)) return;
    openedIds.add(messageId);
  }
  open(data.url);
}

/** Hands over the link of the notification whose tap started the app, if there was one. */
export async function initialNotification(open: OpenLink): Promise<void> {
  const message = await push.getInitialNotification();
  if (message) openOnce(message, open);
}

export function notificationOpen(open: OpenLink): Unsubscribe {
  return push.onNotificationOpened((message) => openOnce(message, open));
}

// A message that arrives while the customer is in the app deliberately shows nothing.
async function displayNotificationFromCustomData(_message: PushMessage): Promise<void> {}

export function notificationMessage(): Unsubscribe {
  return push.onMessage(displayNotificationFromCustomData);
}

/** Calls back exactly once, with "" when the token cannot be read. */
export async function getToken(callback: (token: string) => void): Promise<void> {
  callback(await push.getToken());
}

/** @public */
export const removeNotification = () => push.removeDeliveredNotifications();
