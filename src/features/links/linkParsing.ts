import { settings } from '@/config/settings';

const siteNames = settings.links.siteNames.join('|');
const ACCOUNT_LINK_START = new RegExp(`^https?://(w+\\.)?(${siteNames})\\.(com|pw|id)/(member|auth)/`);

/** The path's step after "member" or "auth" in an account link of the web shop; of any other link, its scheme. */
export const getUrlType = (url: string) => url.replace(ACCOUNT_LINK_START, '').replace(/\/.*/s, '');

/** The one-time code at the end of an account link. */
export const getUrlCode = (url: string) => url.split(/[^\w%=+]/).at(-1) ?? '';

export const getHostname = (url: string) => url.replace(/^.*?\/\//, '').replace(/[/:?].*/s, '');
