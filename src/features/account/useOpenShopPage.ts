import { getGeneralUrl } from '@/components/utils/getGeneralUrl';
import { WebUrlHolder } from '@/config/AppSettings';
import { useAppNavigation } from '@/navigation/useAppNavigation';

export type ShopPage = 'about' | 'help' | 'terms';

export function useOpenShopPage() {
  const navigation = useAppNavigation();
  return (page: ShopPage) =>
    navigation.navigate('WebViewScreen', { url: getGeneralUrl(WebUrlHolder.webUrl)[page] });
}
