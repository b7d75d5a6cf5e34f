import { WebUrlHolder } from '@/config/AppSettings';
import { type Reader, text } from '@/core/rest/readers';

/** The REST API sends some of its links without a scheme. */
export function convertPhotoUrl(link: string): string {
  return link.startsWith('http') ? link : `https://${link}`;
}

export function onWebSite(path: string): string {
  return `${WebUrlHolder.webUrl}/${path}`;
}

/** Most pictures are sent as a path on the web site. */
export const webPicture: Reader<string> = (value) => {
  const path = text(value);
  return path && onWebSite(path);
};
