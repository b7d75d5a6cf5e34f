import { useState } from 'react';
import { AppSettings } from '@/config/AppSettings';
import { useProductJustArrived } from '@/features/product/lists/useProductJustArrived';
import { fromProductListGraphqlToProductUi } from '@/features/product/model/converters';
import type { ProductUi } from '@/features/product/model/ProductUi';

const NONE: readonly ProductUi[] = [];

const withoutRepeats = (products: ProductUi[]) =>
  products.filter((product, position) => products.findIndex(({ id }) => id === product.id) === position);

/** The just-arrived products, page after page. A failed page hides them all until it comes after all. */
export function useRecommendations() {
  const [request, answer] = useProductJustArrived();
  const [merged, setMerged] = useState({ answer, products: NONE, page: 1 });

  // Taken while rendering, so that no frame shows a finished request without its products.
  if (answer?.data && answer !== merged.answer && !answer.loading) {
    const page = answer.meta?.currentPage ?? 1;
    const earlier = page > 1 ? merged.products : NONE;
    const products = withoutRepeats([...earlier, ...answer.data.map(fromProductListGraphqlToProductUi)]);
    setMerged({ answer, products, page });
  }

  const isLoading = answer?.loading !== false;
  const load = (page: number) => request({ page, limit: AppSettings.limitProductSearch });

  return {
    // A new customer's answer starts without those of the last one.
    products: answer?.data ? merged.products : NONE,
    isLoading,
    reload: () => load(1),
    loadMore() {
      if (!isLoading && answer.data?.length) load(merged.page + 1);
    },
  };
}
