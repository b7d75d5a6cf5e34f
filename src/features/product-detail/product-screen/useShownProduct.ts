import { useMemo, useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useOnMount } from '@/components/hooks/useOnMount';
import type { StockBranchRecord } from '@/core/branch/branchGroups';
import { useBranchesForStock } from '@/core/branch/useBranchViewModel';
import { AnalyticsEvents } from '@/core/reporting/AnalyticsEvents';
import { checkIsUserLogin } from '@/core/session/loginChecks';
import { useAppSelector } from '@/core/store/hooks';
import { useCurrentAuthenticatedMemberViewModel } from '@/features/member/useCurrentAuthenticatedMemberViewModel';
import { useProduct } from '@/features/product/useProduct';
import { translate } from '@/i18n/translator';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { systemAlert } from '@/platform/systemAlert';
import type { PageNotices, Sku } from '../pageTypes';
import { priceEntryOf } from '../priceRules';

const NO_BRANCHES: StockBranchRecord[] = [];

/** The product, the SKU on show and its price for this customer. */
export function useShownProduct({ dialog }: PageNotices) {
  const navigation = useAppNavigation();
  const { id, idSku, idItem, eventId, eventLegacyId } = useRouteParams('ProductDetailScreen');
  const isSignedIn = useAppSelector(({ login }) => Boolean(checkIsUserLogin(login)));
  const email = useAppSelector(({ login }) => login.payload?.data?.user?.email);
  const [chosenSkuId, setChosenSkuId] = useState<string>();

  const leaveWith = (message: string) =>
    dialog.current?.showAlert({ message, positiveButton: { name: 'Ok', onClick: navigation.popToTop } });
  const leaveAsUnknown = () =>
    systemAlert.show('', translate('detail_product.product_not_found'), [
      { text: translate('detail_product.ok_capital'), onPress: navigation.popToTop },
    ]);

  const [getMember, { data: member }] = useCurrentAuthenticatedMemberViewModel();
  const [getBranches, branches] = useBranchesForStock();
  const [getProduct, { productDetail: product, untoldError, reloadProduct }] = useProduct({
    onError: (code, message) => (code === 'NOT_FOUND' ? leaveAsUnknown() : leaveWith(message)),
    onBlank: leaveAsUnknown,
  });

  const refresh = useLatestCallback(() => {
    if (isSignedIn && email !== member?.email) getMember();
    getProduct(false, { id, skuId: idSku, idItem, eventId, eventLegacyId });
    getBranches();
  });
  useOnMount(refresh);
  useOnChange(isSignedIn, () => isSignedIn && getMember());

  const skuId = product?.event?.skuId || chosenSkuId || idSku;
  const sku = product?.skus.find((each) => each.id === skuId) ?? product?.skus[0];
  const tier = isSignedIn ? member?.memberType : undefined;
  const eventPrice = product?.event?.price;
  const entry = useMemo(() => priceEntryOf(sku?.prices ?? [], tier, eventPrice), [sku, tier, eventPrice]);

  const [viewedId, setViewedId] = useState<string>();
  if (product && product.id !== viewedId) setViewedId(product.id);
  useOnChange(viewedId, () => AnalyticsEvents.viewProduct(product?.name, entry.price?.bottom ?? undefined));

  return {
    product,
    /** Unlike `product`, it outlasts a reload. */
    productId: viewedId,
    sku,
    entry,
    isSignedIn,
    email,
    isArchived: skuId?.includes('archive_') ?? false,
    branches: branches.data ?? NO_BRANCHES,
    isAwaitingBranches: !branches.data && !branches.error,
    hasChosenColor: chosenSkuId !== undefined,
    chooseSku: useLatestCallback((chosen: Sku) => setChosenSkuId(chosen.id)),
    refresh,
    failure: untoldError && { message: untoldError.message, onRetry: reloadProduct },
    leaveWith,
    reloadWithoutEvent() {
      if (skuId !== idSku) setChosenSkuId(skuId);
      getProduct(true, { id, skuId, idItem });
    },
  };
}

export type ShownProduct = ReturnType<typeof useShownProduct>;
