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
  const [isMissing, setIsMissing] = useState(true);
  // The return from the system's dialog starts a second one.
  const [readings, setReadings] = useState(0);

  async function read() {
    setReadings((count) => count + 1);
    // Without a position the customer chooses by hand.
    const position = await location.getCurrentPosition().catch(() => undefined);
    setReadings((count) => count - 1);
    if (!position || !isWanted.current) return;
    setIsMissing(false);
    onPosition(position);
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
    /** The first position, or one that the customer has asked for, is on its way. */
    isLocating: isMissing && readings > 0,
    /** The customer has chosen without a position, and gets none until they ask for it. */
    doWithout() {
      isWanted.current = false;
      setIsMissing(false);
    },
    undetectableSheetShown,
    closeUndetectableSheet: () => setUndetectableSheetShown(false),
    findLocation() {
      isWanted.current = true;
      setIsMissing(true);
      void locate(permissions.request('location'), true);
    },
    openSettings: () => void links.openAppSettings(),
  };
}
