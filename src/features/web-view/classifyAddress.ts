import { WebUrlHolder } from '@/config/AppSettings';
import { settings } from '@/config/settings';
import { isWebAddress } from '@/platform/webAddress';

type AddressKind =
  /** Ends the hosted sign-in. */
  | 'redirect'
  /** Part of a page: an empty frame, or an outside service that the shop embeds. */
  | 'embedded'
  | 'maps'
  | 'home'
  | 'shop'
  | 'shortLink'
  | 'otherSite'
  /** Not a web address: "tel:", "mailto:" and the like. */
  | 'otherApp';

function parse(url: string): URL | undefined {
  try {
    return isWebAddress(url) ? new URL(url) : undefined;
  } catch {
    return undefined;
  }
}

/** A place is a domain, which covers its subdomains, with or without the start of a path. */
function liesAt({ hostname, pathname }: URL, place: string): boolean {
  const [domain, ...path] = place.split('/');
  return (
    (hostname === domain || hostname.endsWith(`.${domain}`)) && pathname.startsWith(`/${path.join('/')}`)
  );
}

/** Judges by the parsed host, so that a foreign address cannot pass by naming the shop in its query. */
export function classifyAddress(url: string, redirectUrl?: string): AddressKind {
  if (redirectUrl && url.startsWith(redirectUrl)) return 'redirect';
  if (url === 'about:blank') return 'embedded';
  const address = parse(url);
  if (!address) return 'otherApp';

  const { mapsAddresses, embeddedDomains, ownDomains, shortLinkDomains } = settings.links;
  const isAt = (places: string[]) => places.some((place) => liesAt(address, place));
  if (isAt(mapsAddresses)) return 'maps';
  if (isAt(embeddedDomains)) return 'embedded';
  if (url.replace(/\/$/, '') === WebUrlHolder.webUrl) return 'home';
  if (isAt(ownDomains)) return 'shop';
  return isAt(shortLinkDomains) ? 'shortLink' : 'otherSite';
}
