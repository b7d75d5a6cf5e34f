import { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } from 'expo-image-picker';
import type { PickedImage } from './types';

export interface ImagePicker {
  /** Null when the customer cancels or the picker fails. `quality` is the JPEG quality, from 0 to 1. */
  pick(options: { quality: number }): Promise<PickedImage | null>;
}

export const imagePicker: ImagePicker = {
  async pick({ quality }) {
    const result = await launchImageLibraryAsync({
      mediaTypes: 'images',
      quality,
      // Otherwise iOS hands a camera's photo over as raw HEIC, whatever the quality.
      preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    }).catch(() => null);
    const picture = result?.assets?.[0];
    if (!picture) return null;
    // Android reports the original's type for a picture that it has made a JPEG.
    const { uri, mimeType } = picture;
    return { uri, type: mimeType && !/\.jpe?g$/i.test(uri) ? mimeType : 'image/jpeg' };
  },
};
