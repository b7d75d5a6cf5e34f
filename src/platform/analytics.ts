/*
 * Sends events and screen views to Firebase Analytics through `quietly` and discards the result,
 * so callers have nothing to await or catch.
 */
import { getAnalytics, logEvent, logScreenView } from '@react-native-firebase/analytics';
import { quietly } from './firebase';

/** No call fails or waits. */
export interface Analytics {
  logEvent(name: string, params?: Record<string, unknown>): void;
  logScreenView(screenName: string): void;
}

export const analytics: Analytics = {
  logEvent: (name, params) => void quietly(() => logEvent(getAnalytics(), name, params)),
  // The one name serves as both the screen's name and its class.
  logScreenView: (name) =>
    void quietly(() => logScreenView(getAnalytics(), { screen_name: name, screen_class: name })),
};
