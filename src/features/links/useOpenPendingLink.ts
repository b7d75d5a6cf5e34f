import { useEffect, useRef } from 'react';
import { useIsFocus } from '@/components/hooks/useIsFocus';
import { navigator } from '@/navigation/navigator';
import { coveringRouteKey, useDeepLinkContext } from './DeeplinkContext';
import type { DeeplinkData } from './DeeplinkData';
import { jump } from './jump';

/** For the home tab: opens each translated link as it becomes known, and then forgets it. */
export function useOpenPendingLink(): void {
  const { deeplinkData, cameOver, clearDeeplink } = useDeepLinkContext();
  const isHome = useIsFocus();
  const opened = useRef<DeeplinkData>(undefined);

  useEffect(() => {
    // It is forgotten only a moment after it was opened.
    if (deeplinkData.type === '' || deeplinkData === opened.current) return;
    // A late translation must not cover what the customer has gone on to. It then waits for them to come home.
    if (!isHome && coveringRouteKey() !== cameOver) return;
    opened.current = deeplinkData;
    jump(navigator, deeplinkData);
    clearDeeplink();
  }, [deeplinkData, cameOver, isHome, clearDeeplink]);
}
