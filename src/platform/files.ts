import { File } from 'expo-file-system';
import { saveToLibraryAsync } from 'expo-media-library/legacy';
import BlobUtil, { type ReactNativeBlobUtilConfig } from 'react-native-blob-util';
import { device } from './device';
import { isWebAddress } from './webAddress';

export interface DocumentDownload {
  url: string;
  fileName: string;
  /** Shown in Android's download notification. */
  description: string;
}

/** Every call rejects when it fails; an HTTP error is a failure. */
export interface Files {
  /** The size of a file of the device, in bytes. */
  size(uri: string): Promise<number>;
  /** Downloads a picture as "data:image/png;base64,…", whatever its format. */
  pictureAsDataUrl(url: string): Promise<string>;
  /** Downloads a picture into the photo library. */
  savePicture(url: string): Promise<void>;
  /** Android hands the PDF to the download manager and answers at once; iOS answers when it has arrived, and opens it. */
  savePdf(download: DocumentDownload): Promise<void>;
}

const HAS_MEDIA_STORE = device.os === 'android' && device.apiLevel >= 29;

const remove = (path: string) => BlobUtil.fs.unlink(path).catch(() => {});

function webAddress(url: string): string {
  if (!isWebAddress(url)) throw new Error('Only web addresses can be downloaded');
  return url;
}

async function download(url: string, options: ReactNativeBlobUtilConfig): Promise<string> {
  const response = await BlobUtil.config(options).fetch('GET', webAddress(url));
  const { status } = response.info();
  if (status >= 200 && status < 300) return response.path();
  await remove(response.path());
  throw new Error(`The download was answered with ${status}`);
}

async function withPicture<Result>(url: string, read: (path: string) => Promise<Result>): Promise<Result> {
  const path = await download(url, { fileCache: true, appendExt: 'png' });
  return read(path).finally(() => remove(path));
}

function handToDownloadManager({ url, fileName, description }: DocumentDownload) {
  const destination = HAS_MEDIA_STORE
    ? { storeInDownloads: true }
    : { path: `${BlobUtil.fs.dirs.LegacyDownloadDir}/${fileName}` };
  const request = {
    useDownloadManager: true,
    notification: true,
    mime: 'application/pdf',
    title: fileName,
    description,
  };
  BlobUtil.config({ addAndroidDownloads: { ...request, ...destination } })
    .fetch('GET', webAddress(url))
    // The system's notification tells the customer how it ended.
    .catch(() => {});
}

export const files: Files = {
  async size(uri) {
    const file = new File(uri);
    if (!file.exists) throw new Error('The file does not exist');
    return file.size;
  },
  pictureAsDataUrl: (url) =>
    withPicture(url, async (path) => `data:image/png;base64,${await BlobUtil.fs.readFile(path, 'base64')}`),
  savePicture: (url) =>
    withPicture(url, async (path) => {
      if (!HAS_MEDIA_STORE) return saveToLibraryAsync(`file://${path}`);
      const name = path.slice(path.lastIndexOf('/') + 1);
      await BlobUtil.MediaCollection.copyToMediaStore(
        { name, parentFolder: '', mimeType: 'image/png' },
        'Image',
        path,
      );
    }),
  async savePdf(document) {
    // The name comes from the server and must not lead out of the folder.
    const fileName = document.fileName.replace(/[/\\]/g, '_');
    if (device.os === 'android') return handToDownloadManager({ ...document, fileName });
    const path = await download(document.url, { path: `${BlobUtil.fs.dirs.DocumentDir}/${fileName}` });
    await BlobUtil.ios.openDocument(path);
  },
};
