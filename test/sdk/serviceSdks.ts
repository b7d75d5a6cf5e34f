/*
 * Stands in for Firebase's analytics, crash log and messaging, and for Sentry. Without
 * phone.hasFirebase the Firebase getters throw; otherwise they return an empty object, which
 * callers pass back as the first argument and the fakes ignore. What is logged or reported goes to
 * phone.records, and push messages come in through listen.
 */
import { Platform } from 'react-native';
import type { PushMessage } from '@/platform/types';
import { listen, phone } from './phone';

export const firebaseApp = { getApps: () => (phone.hasFirebase ? [{}] : []) };

function service() {
  if (!phone.hasFirebase) throw new Error('No Firebase app has been created');
  return {};
}

export const analytics = {
  getAnalytics: service,
  logEvent: (_: object, name: string, params?: object) => phone.records.analytics.push({ name, params }),
  logScreenView: (_: object, params: object) => phone.records.analytics.push({ name: 'screen_view', params }),
};

export const crashlytics = {
  getCrashlytics: service,
  log: (_: object, line: string) => phone.records.crashLog.push(line),
  setUserId: (_: object, id: string) => phone.records.crashLog.push(`USER ${id}`),
};

export const messaging = {
  getMessaging: service,
  isDeviceRegisteredForRemoteMessages: () => true,
  // Only null rejects. A promise is followed, so the token arrives when the test resolves it.
  getToken: async () => phone.pushToken ?? Promise.reject(new Error('No push token')),
  async getInitialNotification() {
    const message = await Promise.resolve(phone.launchPush);
    // Cleared after the await, so onNotificationOpenedApp, if called in the same turn, still finds
    // the message on iOS. A later call gets null, until another tap sets a message.
    phone.launchPush = null;
    return message;
  },
  subscribeToTopic: (_: object, topic: string) => phone.records.topics.push({ topic, isSubscribed: true }),
  unsubscribeFromTopic: (_: object, topic: string) =>
    phone.records.topics.push({ topic, isSubscribed: false }),
  onNotificationOpenedApp(_: object, listener: (message: PushMessage) => void) {
    // On iOS the tap that started the app is an event too, which waits for a listener.
    const queued = Platform.OS === 'ios' && phone.launchPush;
    // Delivered a microtask later, so the caller already has its unsubscribe function when the
    // listener runs.
    if (queued) void Promise.resolve(queued).then(listener);
    // Any later one is both an event and the next initial notification.
    return listen('pushTap', (message) => {
      // Stored before the listener runs, so a getInitialNotification call made inside it gets this
      // message.
      phone.launchPush = message;
      listener(message);
    });
  },
  onMessage: (_: object, listener: () => void) => listen('pushMessage', listener),
};

/**
 * Takes the kind first, so that report('error') can itself serve as the SDK's function. Only the
 * first argument of a call is kept.
 */
const report = (kind: (typeof phone.records.crashReports)[number]['kind']) => (content: unknown) =>
  phone.records.crashReports.push({ kind, content });

function startSpan(options: { name: string; op: string; attributes?: object }) {
  // A copy, so that setAttribute leaves the caller's options unchanged.
  const attributes: Record<string, unknown> = { ...options.attributes };
  let status: unknown;
  return {
    setAttribute: (name: string, value: unknown) => Object.assign(attributes, { [name]: value }),
    setStatus(value: unknown) {
      status = value;
    },
    // The record is made here, with the attributes and status as they are now. A span that is
    // never ended leaves no trace in the records.
    end: () => report('span')({ name: options.name, op: options.op, attributes, status }),
  };
}

export const sentry = {
  init: report('init'),
  getClient: () => ({}),
  reactNativeTracingIntegration: (options: object) => options,
  setUser: report('user'),
  addBreadcrumb: report('breadcrumb'),
  captureMessage: (message: string, context: object) => report('message')({ message, ...context }),
  captureException: report('error'),
  startInactiveSpan: startSpan,
  // Ended as soon as it starts, so its record has an undefined status.
  startIdleNavigationSpan: (options: { name: string; op: string }) => startSpan(options).end(),
};
