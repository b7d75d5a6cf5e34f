/*
 * Replaces functions on React Native's own objects in place, so that back presses, app state and
 * links come from phone, while alerts, announcements and opened links land in its records. The
 * version is picked when this is called, so Platform.OS has to be settled by then.
 */
import { AccessibilityInfo, Alert, AppState, BackHandler, Linking, Platform } from 'react-native';
import { listen, phone } from './phone';

/** React Native's own Jest set-up leaves these silent. */
export function fakeReactNative() {
  Object.defineProperty(Platform, 'Version', {
    value: Platform.OS === 'ios' ? '18.0' : 34,
    configurable: true,
  });
  Object.assign(BackHandler, {
    // The function that listen returns serves as the subscription's remove. The event's name is
    // ignored here and below.
    addEventListener: (_: string, handler: () => boolean) => ({ remove: listen('back', handler) }),
    exitApp: () => phone.records.system.push('exit'),
  });
  Object.assign(AppState, {
    currentState: 'active',
    addEventListener: (_: string, listener: () => void) => ({ remove: listen('appState', listener) }),
  });
  Object.assign(Linking, {
    getInitialURL: async () => phone.launchLink,
    addEventListener: (_: string, listener: () => void) => ({ remove: listen('link', listener) }),
    openSettings: async () => phone.records.system.push('openSettings'),
    async openURL(url: string) {
      phone.records.openedLinks.push(url);
      // The application's own scheme comes back as an incoming link, so opening "torvak:..." is
      // recorded and then reaches the link listeners. Other addresses are only recorded.
      if (url.startsWith('torvak:')) phone.openLink(url);
    },
  });
  AccessibilityInfo.announceForAccessibilityWithOptions = (text) => phone.records.spoken.push(text);
  Alert.alert = (title, message, buttons) => phone.records.alerts.push({ title, message, buttons });
}
