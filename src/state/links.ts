import { WebUrlHolder } from '@/config/AppSettings';

/** The REST API sends some of its links without a scheme. */
export function convertPhotoUrl(link: string): string {
  return link.startsWith('http') ? link : `https://${link}`;
}

export function onWebSite(path: string): string {
  return `${WebUrlHolder.webUrl}/${path}`;
}

export function withAbsoluteImage<Entry extends { readonly image: string }>(entry: Entry): Entry {
  return { ...entry, image: onWebSite(entry.image) };
}
