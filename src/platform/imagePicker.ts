import { launchImageLibraryAsync } from 'expo-image-picker';
import type { PickedImage } from './types';

export interface ImagePicker {
  /** Null when the customer cancels or the picker fails. `quality` is the JPEG quality, from 0 to 1. */
  pick(options: { quality: number }): Promise<PickedImage | null>;
}

export const imagePicker: ImagePicker = {
  async pick({ quality }) {
    const result = await launchImageLibraryAsync({ mediaTypes: 'images', quality }).catch(() => null);
    const picture = result?.assets?.[0];
    return picture ? { uri: picture.uri, type: picture.mimeType ?? 'image/jpeg' } : null;
  },
};
