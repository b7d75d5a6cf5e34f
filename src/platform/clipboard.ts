import { setStringAsync } from 'expo-clipboard';

export interface Clipboard {
  /** Answers false when the text could not be copied. */
  copy(text: string): Promise<boolean>;
}

export const clipboard: Clipboard = {
  copy: (text) => setStringAsync(text).catch(() => false),
};
