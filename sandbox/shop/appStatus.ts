import { defineState, type Shop } from './shop';

interface AppStatus {
  /** Anything but "online" closes the shop. */
  site_status: string;
  force_update: boolean;
  /** The version that both app stores offer. */
  storeVersion: string;
}

export const appStatus = defineState(
  (): AppStatus => ({ site_status: 'online', force_update: false, storeVersion: '1.0.0' }),
);

export function setAppStatus(shop: Shop, change: Partial<AppStatus>): AppStatus {
  return Object.assign(appStatus(shop), change);
}
