import { useRef, useState } from 'react';
import { useOnMount } from '@/components/hooks/useOnMount';
import { appState } from '@/platform/appState';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { location } from '@/platform/location';
import { permissions } from '@/platform/permissions';
import type { Coordinates, PermissionStatus } from '@/platform/types';

/** Reads the position at mount, at each return to the application and on request, and offers help when it may not. */
export function useLocationAccess(onPosition: (position: Coordinates) => void) {
  const [undetectableSheetShown, setUndetectableSheetShown] = useState(false);
  const isWanted = useRef(true);
  const [isLocating, setIsLocating] = useState(false);

  async function read() {
    setIsLocating(isWanted.current);
    // Without a position the customer chooses by hand.
    const position = await location.getCurrentPosition().catch(() => undefined);
    setIsLocating(false);
    if (position && isWanted.current) onPosition(position);
  }

  async function locate(permission: Promise<PermissionStatus>, findRequested: boolean) {
    const status = await permission;
    if (status === 'granted') {
      setUndetectableSheetShown(false);
      await read();
    } else if (findRequested || (status === 'unavailable' && device.os === 'ios')) {
      setUndetectableSheetShown(true);
    }
  }

  useOnMount(() => {
    void locate(permissions.request('location'), false);
    // Only a check: the system's own dialog also ends in a return, so a request here would follow every refusal.
    return appState.subscribe((state) => {
      if (state === 'active') void locate(permissions.check('location'), false);
    });
  });

  return {
    /** A position that would decide is on its way. */
    isLocating,
    /** The customer has chosen without a position, and gets none until they ask for it. */
    doWithout() {
      isWanted.current = false;
      setIsLocating(false);
    },
    undetectableSheetShown,
    closeUndetectableSheet: () => setUndetectableSheetShown(false),
    findLocation() {
      isWanted.current = true;
      void locate(permissions.request('location'), true);
    },
    openSettings: () => void links.openAppSettings(),
  };
}
