import { useState } from 'react';
import { useOnMount } from '@/components/hooks/useOnMount';
import { nextPageOf } from '@/core/view-model/connection';
import { useProductFAQ } from '@/features/product/useProductFAQ';
import { useRouteParams } from '@/navigation/useAppNavigation';

export function useFAQListScreen() {
  const { productId } = useRouteParams('FAQListScreen');
  const [getProductFAQs, { isLoadingProductFAQs: isLoading, productFAQs = [], productFAQPage, error }] =
    useProductFAQ();
  const [askedPage, setAskedPage] = useState(1);

  function load(page: number) {
    setAskedPage(page);
    void getProductFAQs({ productId, page });
  }
  const refresh = () => load(1);
  useOnMount(refresh);

  return {
    entries: productFAQs,
    isRefreshing: isLoading && askedPage === 1,
    isLoadingMore: isLoading && productFAQPage?.hasNextPage === true,
    failure: error && { message: error.message, onRetry: () => load(askedPage) },
    refresh,
    loadMore() {
      const page = nextPageOf(productFAQPage);
      if (!isLoading && page) load(page);
    },
  };
}
