import { useEffect, useState } from 'react';
import { settings } from '@/config/settings';
import { store } from '@/core/store/storeHandle';
import { links } from '@/platform/links';
import { storeVersion } from '@/platform/storeVersion';

/** Reads the shop's status once, at mount. Gives `[isMaintenance, showUpdate, openStore]`. */
export function useCheckAppStatus() {
  const [status] = useState(() => store.getState().appStatus.payload?.data);
  const [storeLink, setStoreLink] = useState<string | null>(null);

  useEffect(() => {
    if (status?.force_update) void storeVersion.findUpdateUrl(settings.stores).then(setStoreLink);
  }, [status]);

  const isMaintenance = Boolean(status?.site_status) && status?.site_status !== 'online';
  const _openStore = () => {
    if (storeLink) void links.open(storeLink);
  };
  return [isMaintenance, storeLink !== null, _openStore] as const;
}
