import { AccessibilityInfo } from 'react-native';

export interface ScreenReader {
  /** Says it after what is being read out. Without a screen reader nothing is heard. */
  say(text: string): void;
}

export const screenReader: ScreenReader = {
  say: (text) => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true }),
};
