import { device } from './device';

interface StoreListings {
  appStoreId: string;
  appStoreLookupUrl: string;
  playStoreUrl: string;
}

interface Listing {
  version?: string;
  url?: string;
}

async function readAppStore({ appStoreId, appStoreLookupUrl }: StoreListings): Promise<Listing> {
  const response = await fetch(`${appStoreLookupUrl}?id=${encodeURIComponent(appStoreId)}&country=id`);
  const body: { results?: { version?: string; trackViewUrl?: string }[] } = await response.json();
  return { version: body.results?.[0]?.version, url: body.results?.[0]?.trackViewUrl };
}

// The Play Store has no lookup service; its listing page carries the version in its embedded data.
async function readPlayStore({ playStoreUrl }: StoreListings): Promise<Listing> {
  const page = await (await fetch(`${playStoreUrl}&hl=en`)).text();
  return { version: /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(page)?.[1], url: playStoreUrl };
}

export function isNewerVersion(candidate: string, installed: string): boolean {
  const installedParts = installed.split('.').map(Number);
  const differences = candidate.split('.').map((part, index) => Number(part) - (installedParts[index] ?? 0));
  return (differences.find((difference) => difference !== 0) ?? 0) > 0;
}

export const storeVersion = {
  /** The store's page when it offers a newer version; null when it does not, undefined when it cannot be asked. */
  async findUpdateUrl(listings: StoreListings): Promise<string | null | undefined> {
    const read = device.os === 'ios' ? readAppStore : readPlayStore;
    const listing = await read(listings).catch(() => undefined);
    if (!listing) return undefined;
    const { version, url } = listing;
    return version && url && isNewerVersion(version, device.appVersion) ? url : null;
  },
};
