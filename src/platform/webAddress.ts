export const isWebAddress = (url: string) => /^https?:\/\//i.test(url);

const SCHEME = /^[a-z][a-z\d+.-]*(?=:)/i;
/** These run a script, name a file of the phone or address an app's inner screens. */
const UNSAFE_SCHEMES = ['javascript', 'vbscript', 'data', 'blob', 'about', 'file', 'content', 'intent'];

/** Whether an address, which may come from a page or from the server, can be handed to another app. */
export function isOpenableAddress(url: string): boolean {
  const scheme = SCHEME.exec(url)?.[0].toLowerCase();
  return scheme !== undefined && !UNSAFE_SCHEMES.includes(scheme);
}
