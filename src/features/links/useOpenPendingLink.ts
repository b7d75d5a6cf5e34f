import { useEffect } from 'react';
import { navigator } from '@/navigation/navigator';
import { useDeepLinkContext } from './DeeplinkContext';
import { jump } from './jump';

/** For the home tab: opens each translated link as it becomes known, and then forgets it. */
export function useOpenPendingLink(): void {
  const { deeplinkData, clearDeeplink } = useDeepLinkContext();

  useEffect(() => {
    if (deeplinkData.type === '') return;
    jump(navigator, deeplinkData);
    clearDeeplink();
  }, [deeplinkData, clearDeeplink]);
}
