import Share from 'react-native-share';
import type { ShareContent } from './types';

export interface ShareSheet {
  /** It never rejects: a cancelled or failed share just ends. */
  open(content: ShareContent): Promise<void>;
}

export const shareSheet: ShareSheet = {
  async open(content) {
    // Android's external cache is out of reach of the receiving app from Android 11 on.
    await Share.open({ ...content, failOnCancel: false, useInternalStorage: true }).catch(() => {});
  },
};
