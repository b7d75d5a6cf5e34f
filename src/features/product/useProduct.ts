import { useMemo, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { NO_IMAGE } from '@/config/constants';
import type { AppError, ErrorListener } from '@/core/errors/AppError';
import { transformErrorCode } from '@/core/errors/transformError';
import { LogSentry } from '@/core/reporting/LogSentry';
import type { RootState } from '@/core/store/RootState';
import { useCheckViewModel } from '@/core/view-model/useCheckViewModel';
import { useOperation } from '@/core/view-model/useOperation';
import {
  ProductByIdDocument,
  type ProductByIdQuery,
  ProductByLegacyItemIdDocument,
  type ProductByLegacyItemIdQuery,
  ProductBySkuIdDocument,
  type ProductBySkuIdQuery,
  type ProductDetailFragment,
} from '@/graphql/generated/operations';
import { LastSeenActions, LastSeenSelectors, withLastSeen } from '@/state/product/lastSeen';

export type ProductDetail = ProductDetailFragment & {
  event?: NonNullable<ProductBySkuIdQuery['productBySKUId']>['event'];
  /** These two only after a load by legacy item id. */
  selectedSku?: string;
  legacyItemId?: number;
};

/** The first of `id`, `skuId` and `idItem` that is given names the product. */
interface ProductParams {
  id?: string | null;
  skuId?: string | null;
  /** Links give the legacy ids as text. */
  idItem?: number | string | null;
  eventId?: string | null;
  eventLegacyId?: number | string | null;
}

function useRecordLastSeen() {
  const store = useStore<RootState>();
  return ({ skus: [first] }: ProductDetail, askedSkuId: string | undefined) => {
    const idSku = askedSkuId ?? first?.id;
    const imageUrl = first?.images[0]?.medium || NO_IMAGE.medium;
    const seen = LastSeenSelectors.getLastSeen(store.getState());
    if (idSku) store.dispatch(LastSeenActions.lastSeenSuccess(withLastSeen(seen, { idSku, imageUrl })));
  };
}

interface ProductListener extends ErrorListener {
  /** No product will come, though nothing has failed: none was named, or the answer was empty. */
  onBlank?: () => void;
}

/**
 * Loads once, unless forced. The product is the server's answer: no other page's load changes it. The listener hears
 * only how the first load failed: by a later one, the customer is on the page already, and must not be sent away.
 */
export function useProduct(listener?: ProductListener) {
  const [loadById, byId] = useOperation(ProductByIdDocument);
  const [loadBySku, bySku] = useOperation(ProductBySkuIdDocument);
  const [loadByItem, byItem] = useOperation(ProductByLegacyItemIdDocument);
  const [kind, setKind] = useState<'byId' | 'bySku' | 'byItem'>('byId');
  const isStarted = useRef(false);
  const isVisited = useRef(false);
  const [isRepeated, setIsRepeated] = useState(false);
  const [kept, setKept] = useState<ProductDetail>();
  const recordLastSeen = useRecordLastSeen();

  const getProduct = useLatestCallback((force: boolean = false, params: ProductParams = {}) => {
    if (isStarted.current && !force) return;
    setIsRepeated(isStarted.current);
    isStarted.current = true;
    isVisited.current = false;
    setKept(undefined);
    const { id, skuId, idItem } = params;
    const eventId = params.eventId || undefined;
    if (id) {
      setKind('byId');
      void loadById({ id });
    } else if (skuId) {
      setKind('bySku');
      void loadBySku({ skuId, eventId });
    } else if (idItem) {
      setKind('byItem');
      const eventLegacyId = Number(params.eventLegacyId) || undefined;
      void loadByItem({ productByLegacyItemIdId: Number(idItem), eventId, eventLegacyId });
    } else listener?.onBlank?.();
  });

  const active = { byId, bySku, byItem }[kind];
  const load = useMemo(() => {
    const loading = active.loading || !active.called;
    return {
      loading,
      error: active.error,
      data: loading || active.error ? undefined : productOf(active.data),
    };
  }, [active]);

  // It stays until a newer one has come, or the page would lose its quantity and its place. A failure ends that only
  // after a change of customer, which empties the query.
  const shown = active.loading || active.data ? (load.data ?? kept) : undefined;
  if (shown !== kept) setKept(shown);

  /** Repeats the last request. What is shown stays until the answer comes, and if none does. */
  async function renewProduct(): Promise<{ error?: AppError } | undefined> {
    setIsRepeated(true);
    if (kind === 'byId' && byId.variables) return loadById(byId.variables);
    if (kind === 'bySku' && bySku.variables) return loadBySku(bySku.variables);
    if (kind === 'byItem' && byItem.variables) return loadByItem(byItem.variables);
    return undefined;
  }

  /** Repeats the last request, with nothing to show until its answer. */
  function reloadProduct() {
    setKept(undefined);
    void renewProduct();
  }

  const { error } = load;
  const isUntold = isRepeated || error?.isFollowUp || error?.message === undefined;

  useCheckViewModel(load, {
    onSuccess(product) {
      if (!product) {
        LogSentry('Product Detail Blank');
        return shown || listener?.onBlank?.();
      }
      // A load that only follows a sign-in is no new visit.
      if (!isVisited.current) recordLastSeen(product, kind === 'bySku' ? bySku.variables?.skuId : undefined);
      isVisited.current = true;
    },
    onError: (error) => isUntold || transformErrorCode(error, listener),
  });

  return [
    getProduct,
    {
      isLoadingProductDetail: load.loading,
      productDetail: shown,
      /** Why there is no product, unless the listener is told. */
      untoldError: isUntold && !shown ? error : undefined,
      reloadProduct,
      renewProduct,
    },
  ] as const;
}

function productOf(
  answer: ProductByIdQuery | ProductBySkuIdQuery | ProductByLegacyItemIdQuery | undefined,
): ProductDetail | undefined {
  if (!answer) return undefined;
  if ('productById' in answer) return answer.productById ?? undefined;
  if ('productBySKUId' in answer) return answer.productBySKUId ?? undefined;
  const item = answer.productByLegacyItemId;
  return item?.product
    ? { ...item.product, selectedSku: item.selectedSku, legacyItemId: item.id }
    : undefined;
}
