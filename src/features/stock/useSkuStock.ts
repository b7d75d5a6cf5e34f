import type { LoadFailure } from '@/components/feedback/RetryView';
import { useGetProductStockBySkuId } from '@/features/product/useProductStock';

/** What the stock sheets show of a SKU. Stocks that are held outlast a failed reload. */
export function useSkuStock(skuId: string | undefined) {
  const [request, { data, loading, error }] = useGetProductStockBySkuId();
  function load(id = skuId) {
    if (id) request({ checkoutStockInfoBySkuIdId: id });
  }
  const failure: LoadFailure | undefined =
    error && !data ? { message: error.message, onRetry: () => load() } : undefined;
  return { data, isLoading: Boolean(loading), failure, load };
}
