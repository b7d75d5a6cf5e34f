import { settings } from '@/config/settings';

const SITE = `^https?://(w+\\.)?(${settings.links.siteNames.join('|')})\\.(com|pw|id)`;
const ACCOUNT_LINK_START = new RegExp(`${SITE}/(member|auth)/`);
const SITE_LINK = new RegExp(`${SITE}(:\\d*)?([/?#]|$)`, 'i');

/** Whether the system hands that address to this app, as app.config.ts asks it to. */
export const isSiteLink = (url: string) => SITE_LINK.test(url);

/** The path's step after "member" or "auth" in an account link of the web shop; of any other link, its scheme. */
export const getUrlType = (url: string) => url.replace(ACCOUNT_LINK_START, '').replace(/\/.*/s, '');

/** The one-time code at the end of an account link. */
export const getUrlCode = (url: string) => url.split(/[^\w%=+]/).at(-1) ?? '';

export const getHostname = (url: string) => url.replace(/^.*?\/\//, '').replace(/[/:?].*/s, '');
