import { useMemo } from 'react';
import { getGeneralUrl } from '@/components/utils/getGeneralUrl';
import { WebUrlHolder } from '@/config/AppSettings';
import { CALL_CENTER_URL } from '@/config/constants';
import { jump } from '@/features/links/jump';
import { usePageTranslate } from '@/features/links/usePageTranslate';
import type { Rating } from '@/graphql/generated/schema';
import { WebviewType } from '@/navigation/params/shell';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { PageNotices } from '../pageTypes';
import type { ShownProduct } from './useShownProduct';

/** The ways from the page to other screens. */
export function usePageLinks({ product, sku }: ShownProduct, { toast }: PageNotices) {
  const navigation = useAppNavigation();
  const [openBrand] = usePageTranslate({
    onSuccess: (target) => jump(navigation, target),
    onError: (_code, message) => message && toast.current?.showAlert({ imageType: 'Error', message }),
  });

  return useMemo(
    () => ({
      openBrand,
      openProduct: (idSku: string) => navigation.push('ProductDetailScreen', { idSku }),
      openSearch: () => navigation.push('SearchScreen'),
      openCustomerService: () => navigation.navigate('CustomerServiceScreen'),
      openWebPage: (url: string) => navigation.push('WebViewScreen', { url }),
      openSalesContact: () => navigation.push('WebViewScreen', { url: CALL_CENTER_URL }),
      openBranchContact: (scrollToId: string) =>
        navigation.push('WebViewScreen', {
          url: getGeneralUrl(WebUrlHolder.webUrl).contact,
          type: scrollToId ? WebviewType.CONTACT_US : WebviewType.DEFAULT,
          scrollToId,
        }),
      openDescription: () =>
        product && navigation.push('ProductDescriptionScreen', { detailProduct: product, selectedSku: sku }),
      openReviews: (rating?: Rating) =>
        product && navigation.push('ProductReviewListScreen', { dataProduct: product, rating }),
      openQuestions: () => product && navigation.push('FAQListScreen', { productId: product.id }),
    }),
    [navigation, openBrand, product, sku],
  );
}
