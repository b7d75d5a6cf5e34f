/*
 * Runs a campaign page whose web view grows with its content. Shop links are held back and
 * translated, and the answer comes to handleTarget, which shows another campaign in place and
 * opens other targets as screens.
 */
import type { DeeplinkData } from '@/features/links/DeeplinkData';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { isWebAddress } from '@/platform/webAddress';
import { classifyAddress } from './classifyAddress';
import { useContentHeight } from './useContentHeight';
import { useShopPage } from './useShopPage';

const DEFAULT_HEIGHT = 100;

export function useEventListScreen() {
  const navigation = useAppNavigation();
  const page = useShopPage(useRouteParams('EventListScreen').url, handleTarget);
  const [height, onMessage] = useContentHeight(DEFAULT_HEIGHT);
  const { passFlag } = page;

  function handleTarget(target: DeeplinkData): void {
    if (target.type === 'event') page.showInPlace(target.url);
    else page.openTarget(target);
  }

  function shouldLoad(url: string): boolean {
    const kind = classifyAddress(url);
    if (kind === 'home') {
      navigation.navigate('BERANDA');
      return false;
    }
    if (kind === 'shop' && passFlag.current) {
      passFlag.current = false;
      page.translateLink(url);
      return false;
    }
    if (kind === 'otherApp') {
      page.openOutside(url);
      return false;
    }
    // A web address that is let through raises the flag again, so a campaign shown in place passes
    // once and the next shop link is translated.
    if (isWebAddress(url)) passFlag.current = true;
    return true;
  }

  return { page, height, onMessage, shouldLoad };
}
