import { Platform } from 'react-native';
import type { PickedImage, ShareContent } from '@/platform/types';
import { phone, withDefault } from './phone';

const CONTENT = btoa('file');

export const fileSystem = {
  File: class {
    exists: boolean;
    size: number;
    constructor(uri: string) {
      this.exists = phone.fileSizes.has(uri);
      this.size = phone.fileSizes.get(uri) ?? 0;
    }
  },
};

/** iOS converts a HEIC photo only when asked to. Android always does, yet reports the type of the original. */
function exported({ uri, type }: PickedImage, representation?: string) {
  if (type !== 'image/heic') return { uri, mimeType: type };
  const converted = uri.replace(/\.heic$/, Platform.OS === 'ios' ? '.jpg' : '.jpeg');
  if (Platform.OS === 'android') return { uri: converted, mimeType: type };
  return representation === 'compatible'
    ? { uri: converted, mimeType: 'image/jpeg' }
    : { uri, mimeType: type };
}

export const imagePicker = {
  UIImagePickerPreferredAssetRepresentationMode: { Compatible: 'compatible' },
  launchImageLibraryAsync: async (options: { preferredAssetRepresentationMode?: string }) =>
    phone.pickedImage
      ? { canceled: false, assets: [exported(phone.pickedImage, options.preferredAssetRepresentationMode)] }
      : { canceled: true, assets: null },
};

const save = async (path: string) => void phone.records.savedFiles.push(path);

export const mediaLibrary = { saveToLibraryAsync: save };

export const blobUtil = withDefault({
  config: (options: { path?: string }) => ({
    async fetch(_: string, url: string) {
      if (!phone.isOnline) throw new Error('The download failed');
      phone.records.downloads.push({ url, options });
      return {
        info: () => ({ status: phone.downloadStatus }),
        path: () => options.path ?? '/cache/download.png',
      };
    },
  }),
  fs: {
    dirs: { DocumentDir: '/documents', LegacyDownloadDir: '/downloads' },
    readFile: async () => CONTENT,
    unlink: async (path: string) => phone.records.system.push(`delete ${path}`),
  },
  ios: { openDocument: save },
  MediaCollection: { copyToMediaStore: (_: object, __: string, path: string) => save(path) },
});

export const share = withDefault({
  open: async ({ title, message, url }: ShareContent) => phone.records.shares.push({ title, message, url }),
});

export const viewShot = { captureRef: async () => CONTENT };
