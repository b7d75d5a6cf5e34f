/*
 * Decides for a general shop page what becomes of each address: embedded content loads, shop and
 * short links are translated, home and foreign addresses leave the page. Translated targets return
 * to handleTarget. The shared passFlag tells a link to translate from an address that has to load.
 */
import { useHardwareBackPress } from '@/components/hooks/useHardwareBackPress';
import type { DeeplinkData } from '@/features/links/DeeplinkData';
import { groupNamedBy } from '@/features/links/usePageTranslate';
import { WebviewType } from '@/navigation/params/shell';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { classifyAddress } from './classifyAddress';
import { scrollToScript, viewportScript } from './pageScripts';
import { useShopPage } from './useShopPage';

export function useWebViewScreen() {
  const navigation = useAppNavigation();
  const { url: firstAddress, type, scrollToId } = useRouteParams('WebViewScreen');
  const isContactPage = type === WebviewType.CONTACT_US;
  const page = useShopPage(firstAddress, handleTarget);
  const { passFlag } = page;

  function handleTarget(target: DeeplinkData): void {
    if (target.type !== 'webview') {
      page.openTarget(target);
    } else if (passFlag.current) {
      passFlag.current = false;
      navigation.push('WebViewScreen', { url: target.url });
    } else {
      // The flag is still lowered from the press, so the address is not translated a second time.
      page.showInPlace(target.url);
    }
  }

  function shouldLoadShopLink(url: string): boolean {
    if (!passFlag.current) {
      // An address that names a branch group is translated while it loads, and keeps the flag
      // lowered. After another one the flag rises for the next link.
      if (groupNamedBy(url)) page.translateLink(url);
      else passFlag.current = true;
      return true;
    }
    passFlag.current = false;
    // Links of the contact page load in place, untranslated.
    if (!isContactPage) page.translateLink(url);
    return isContactPage;
  }

  function shouldLoad(url: string): boolean {
    switch (classifyAddress(url)) {
      case 'embedded':
        return true;
      case 'shop':
      case 'shortLink':
        return shouldLoadShopLink(url);
      case 'home':
        navigation.navigate('BERANDA');
        return false;
      default:
        page.openOutside(url);
        return false;
    }
  }

  const goBack = useHardwareBackPress(() => {
    // A screen that is covered by another stays mounted, and must leave the button to the one in
    // front.
    if (!navigation.isFocused()) return false;
    if (page.canGoBack) page.goBack();
    else navigation.goBack();
    return true;
  });

  return {
    page,
    shouldLoad,
    goBack,
    leftButton: isContactPage && !page.canGoBack ? 'closeWebview' : 'back',
    script: viewportScript() + (isContactPage && scrollToId ? scrollToScript(scrollToId) : ''),
  };
}
