import { useMemo, useState } from 'react';
import { useLastKnown } from '@/components/hooks/useLastKnown';
import { useLatch } from '@/components/hooks/useLatch';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnChange } from '@/components/hooks/useOnChange';
import { usePullToRefresh } from '@/components/lists/usePullToRefresh';
import type { StockBranchRecord } from '@/core/branch/branchGroups';
import { useBranchesForStock } from '@/core/branch/useBranchViewModel';
import { AnalyticsEvents } from '@/core/reporting/AnalyticsEvents';
import { useAppSelector } from '@/core/store/hooks';
import { useLoadForBranch } from '@/features/branch/useLoadForBranch';
import { useMemberTier } from '@/features/member/useMemberTier';
import { useExpiry } from '@/features/product/useExpiry';
import { useProduct } from '@/features/product/useProduct';
import { useRouteParams } from '@/navigation/useAppNavigation';
import type { PageNotices, Sku } from '../pageTypes';
import { priceEntryOf } from '../priceRules';
import { useLeavePage } from './useLeavePage';

const NO_BRANCHES: StockBranchRecord[] = [];

/** The product, the SKU on show and its price for this customer. */
export function useShownProduct(notices: PageNotices) {
  const { id, idSku, idItem, eventId, eventLegacyId } = useRouteParams('ProductDetailScreen');
  const [chosenSkuId, setChosenSkuId] = useState<string>();

  const { loadTier, ...member } = useMemberTier();
  const email = useAppSelector(({ login }) => login.payload?.data?.user?.email);
  const [getBranches, branches] = useBranchesForStock();
  const [getProduct, { productDetail: product, untoldError, ...load }] = useProduct({
    onError: (code, message) => (code === 'NOT_FOUND' ? leaveAsUnknown() : leaveWith(message)),
    onBlank: () => leaveAsUnknown(),
  });
  const { leaveAsUnknown, leaveWith } = useLeavePage(notices, product !== undefined);

  const refresh = useLatestCallback(() => {
    loadTier();
    getProduct(false, { id, skuId: idSku, idItem, eventId, eventLegacyId });
    getBranches();
  });
  useLoadForBranch(load.reloadProduct, refresh);
  const pull = usePullToRefresh(load.isLoadingProductDetail, async () => {
    refresh();
    const { error } = (await load.renewProduct()) ?? {};
    if (error?.message) notices.toast.current?.showAlert({ imageType: 'Error', message: error.message });
  });

  const isAwaitingBranches = !branches.data && !branches.error;
  const isReady = useLatch(!isAwaitingBranches, true);

  const eventSkuId = product?.event?.skuId;
  // The colour outlasts the sale that named it.
  const saleSkuId = useLastKnown(eventSkuId || undefined);
  const skuId = eventSkuId || chosenSkuId || saleSkuId || idSku;
  // If none is named, the shop's first one shows, and stays although the shop may list them in a new order.
  const [shownSkuId, setShownSkuId] = useState<string>();
  const skuWith = (wanted: string | undefined) => product?.skus.find((each) => each.id === wanted);
  const sku = skuWith(skuId) ?? skuWith(shownSkuId) ?? product?.skus[0];
  if (sku && sku.id !== shownSkuId) setShownSkuId(sku.id);
  const prices = member.isTierSettled ? sku?.prices : undefined;
  const eventPrice = product?.event?.price;
  const entry = useMemo(
    () => priceEntryOf(prices ?? [], member.tier, eventPrice),
    [prices, member.tier, eventPrice],
  );

  const promotionPeriod = useExpiry(product, entry.price?.promoEndTimeRemaining, load.renewProduct);

  const viewedId = useLastKnown(product?.id);
  // The event names the price, which a member's tier may hold up.
  const pricedId = useLastKnown(member.isTierSettled ? product?.id : undefined);
  useOnChange(pricedId, () => AnalyticsEvents.viewProduct(product?.name, entry.price?.bottom ?? undefined));

  return {
    ...member,
    email,
    product,
    /** Unlike `product`, it outlasts a reload. */
    productId: viewedId,
    sku,
    entry,
    promotionPeriod,
    isArchived: skuId?.includes('archive_') ?? false,
    branches: branches.data ?? NO_BRANCHES,
    isAwaitingBranches,
    /** Whether the page can be drawn. It then stays while branches that failed to come are asked for again. */
    isReady,
    hasChosenColor: chosenSkuId !== undefined,
    chooseSku: useLatestCallback((chosen: Sku) => setChosenSkuId(chosen.id)),
    refresh,
    pull,
    failure: untoldError && { message: untoldError.message, onRetry: load.reloadProduct },
    reloadWithoutEvent: () => getProduct(true, { id, skuId, idItem }),
  };
}

export type ShownProduct = ReturnType<typeof useShownProduct>;
