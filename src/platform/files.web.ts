/*
 * Downloads with the browser's `fetch`, then either reads the blob or saves it by clicking a
 * temporary link. A bad status rejects before anything is recorded or saved.
 */
import { toBase64 } from './base64';
import { device } from './device';
import type { Files } from './files';
import { virtualDevice } from './virtual-device/virtualDevice';

async function download(url: string): Promise<Blob> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`The download was answered with ${response.status}`);
  return response.blob();
}

async function save(kind: 'document' | 'picture', url: string, fileName: string) {
  const blob = await download(url);
  virtualDevice.records.downloads.push({ kind, url, fileName, size: blob.size });
  const link = Object.assign(document.createElement('a'), {
    href: URL.createObjectURL(blob),
    download: fileName,
  });
  link.click();
  // Until it is revoked, the address keeps the whole blob in memory.
  URL.revokeObjectURL(link.href);
}

export const files: Files = {
  size: async (uri) => (await download(uri)).size,
  async pictureAsDataUrl(url) {
    const bytes = await (await download(url)).arrayBuffer();
    return `data:image/png;base64,${toBase64(new Uint8Array(bytes))}`;
  },
  // `/img/a.png?w=2` is saved as "a.png"; a path that ends in a slash leaves an empty name, hence
  // the fallback.
  savePicture: async (url) => save('picture', url, new URL(url).pathname.split('/').at(-1) || 'picture.png'),
  async savePdf({ url, fileName }) {
    const saving = save('document', url, fileName);
    // iOS waits and passes a failure on; Android answers at once and drops it.
    if (device.os === 'ios') await saving;
    else saving.catch(() => {});
  },
};
