/*
 * Answers with the picture from the virtual device's options, or lets the browser ask for a file
 * when that option is "ask". `quality` has no effect, as the file is passed on unchanged.
 */
import type { ImagePicker } from './imagePicker';
import type { PickedImage } from './types';
import { virtualDevice } from './virtual-device/virtualDevice';

function openFileChooser(): Promise<PickedImage | null> {
  return new Promise((resolve) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', accept: 'image/*' });
    // No `change` event follows a cancelled chooser, so without this the caller would wait for
    // ever.
    input.oncancel = () => resolve(null);
    input.onchange = () => {
      const file = input.files?.[0];
      resolve(file ? { uri: URL.createObjectURL(file), type: file.type } : null);
    };
    input.click();
  });
}

export const imagePicker: ImagePicker = {
  async pick() {
    const { pickedImage } = virtualDevice.options;
    return pickedImage === 'ask' ? openFileChooser() : pickedImage;
  },
};
