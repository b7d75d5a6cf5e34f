/*
 * Returns a handler that builds the web view's parameters when called, so webUrl is read at that
 * moment. The store's id travels beside the address as scrollToId.
 */
import { getGeneralUrl } from '@/components/utils/getGeneralUrl';
import { WebUrlHolder } from '@/config/AppSettings';
import { WebviewType } from '@/navigation/params/shell';
import { useAppNavigation } from '@/navigation/useAppNavigation';

/** Opens the web shop's contact page at one store. */
export function useShowStore() {
  const navigation = useAppNavigation();
  return (readableId: string) =>
    navigation.push('WebViewScreen', {
      url: getGeneralUrl(WebUrlHolder.webUrl).contact,
      type: WebviewType.CONTACT_US,
      scrollToId: readableId,
    });
}
