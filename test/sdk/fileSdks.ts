/*
 * Stands in for the modules that handle files: file system, image picker, media library,
 * downloads, sharing and view capture. A file is no more than a size in phone.fileSizes, and
 * writing takes room from phone.diskRoom that deleting gives back. Downloads, saved files and
 * shares go to phone.records, and content that is read back is the fixed text CONTENT.
 */
import { Platform } from 'react-native';
import type { PickedImage, ShareContent } from '@/platform/types';
import { phone, withDefault } from './phone';

const CONTENT = btoa('file');

export const fileSystem = {
  Paths: { document: 'file:///documents' },
  File: class {
    uri: string;
    constructor(...steps: string[]) {
      this.uri = steps.join('/');
    }
    get exists() {
      return phone.fileSizes.has(this.uri);
    }
    get size() {
      return phone.fileSizes.get(this.uri) ?? 0;
    }
    /** What has room is written, also of a file that has not. */
    write(content: string) {
      // With room for 3, writing 5 characters leaves a file of size 3 and no room, and then
      // throws.
      const written = Math.min(content.length, phone.diskRoom);
      phone.fileSizes.set(this.uri, written);
      phone.diskRoom -= written;
      if (written < content.length) throw new Error('No space left on device');
    }
    delete() {
      if (!this.exists) throw new Error('The file does not exist');
      // The room is given back first, because size reads 0 once the entry is gone.
      phone.diskRoom += this.size;
      phone.fileSizes.delete(this.uri);
    }
  },
};

/** iOS converts a HEIC photo only when asked to. Android always does, yet reports the type of the original. */
function exported({ uri, type }: PickedImage, representation?: string) {
  if (type !== 'image/heic') return { uri, mimeType: type };
  // "a.heic" becomes "a.jpeg" on Android, still typed image/heic. On iOS it becomes "a.jpg" with
  // image/jpeg if "compatible" was asked for, and otherwise stays as it is.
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

/**
 * Shared by the media library, the iOS document viewer and Android's media store, so savedFiles
 * has the path whichever way a platform takes.
 */
const save = async (path: string) => void phone.records.savedFiles.push(path);

export const mediaLibrary = { saveToLibraryAsync: save };

export const blobUtil = withDefault({
  config: (options: { path?: string }) => ({
    async fetch(_: string, url: string) {
      if (!phone.isOnline) throw new Error('The download failed');
      phone.records.downloads.push({ url, options });
      return {
        // A bad status does not reject: with downloadStatus 404 the fetch still resolves, and the
        // caller has to look at the status.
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
