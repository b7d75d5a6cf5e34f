import { useCallback, useEffect, useState } from 'react';
import { settings } from '@/config/settings';
import { AppStatusActions } from '@/core/startup/appStatus';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import { links } from '@/platform/links';
import { storeVersion } from '@/platform/storeVersion';
import { useIsFocus } from './useIsFocus';

/**
 * Follows the shop's status, which may come late. Gives `[isMaintenance, showUpdate, openStore]`, both flags only while
 * the caller's screen is in front: their notices cannot be closed.
 */
export function useCheckAppStatus() {
  const { site_status, force_update } = useAppSelector(({ appStatus }) => appStatus.payload?.data) ?? {};
  const dispatch = useAppDispatch();
  const isFocused = useIsFocus();
  const [storeLink, setStoreLink] = useState<string | null>();

  const findUpdate = useCallback(
    () => void storeVersion.findUpdateUrl(settings.stores).then(setStoreLink),
    [],
  );
  useEffect(() => {
    if (force_update) findUpdate();
  }, [force_update, findUpdate]);
  useOnReturn(force_update && storeLink === undefined ? findUpdate : undefined);

  const isMaintenance = Boolean(site_status) && site_status !== 'online';
  // The notice would otherwise stay until the application is started anew.
  useOnReturn(isMaintenance ? () => dispatch(AppStatusActions.appStatusRequest()) : undefined);

  const _openStore = () => {
    if (storeLink) void links.open(storeLink);
  };
  const needsUpdate = Boolean(force_update && storeLink);
  return [isMaintenance && isFocused, needsUpdate && isFocused, _openStore] as const;
}
