import { toBase64 } from './base64';
import type { readBundledFile as readOnPhone } from './bundledFile';

/** In the web build, a file's module is its address. */
export const readBundledFile: typeof readOnPhone = async (module) => {
  const response = await fetch(String(module));
  return toBase64(new Uint8Array(await response.arrayBuffer()));
};
