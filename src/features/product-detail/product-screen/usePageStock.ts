import { useMemo, useState } from 'react';
import { useAfterPaint } from '@/components/hooks/useAfterPaint';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useBranchContext } from '@/core/branch/AppProvider';
import { toGroupBranchClose } from '@/core/branch/branchGroups';
import { useGetStockGroupBySkuId } from '@/features/product/useProductStock';
import { useSkuStock } from '@/features/stock/useSkuStock';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import type { PageNotices } from '../pageTypes';
import { groupStockOf, isCodAvailable } from '../stock-section/groupStock';
import type { ShownProduct } from './useShownProduct';

const REMINDER_TAB = 0;
const PRE_ORDER_TAB = 1;

export function usePageStock({ product, sku, branches, isArchived }: ShownProduct, { dialog }: PageNotices) {
  const navigation = useAppNavigation();
  const { selectedGroupId, setSelectedGroupId } = useBranchContext();
  const params = useRouteParams('ProductDetailScreen');
  const linkedGroupId = params.branch_group_id;
  const [sheetTab, setSheetTab] = useState<number>();

  const stockInfo = useSkuStock(sku?.id);
  const [getStockGroups, stockGroups] = useGetStockGroupBySkuId({
    onError: ({ message }) => message && navigation.isFocused() && dialog.current?.showAlert({ message }),
  });
  const loadStockGroups = useLatestCallback(() => sku && getStockGroups({ getStockGroupBySkuIdId: sku.id }));
  useOnChange(useAfterPaint(sku?.id), () => {
    loadStockGroups();
    stockInfo.load();
  });

  function openSheet(tab: number) {
    stockInfo.failure?.onRetry();
    setSheetTab(tab);
  }

  const group = useMemo(() => {
    const groups = toGroupBranchClose(branches);
    const findGroup = (id: string | undefined) => groups.find(({ group_id }) => group_id === id);
    // A link may name a region that has no stores any more.
    return findGroup(linkedGroupId) ?? findGroup(selectedGroupId);
  }, [branches, linkedGroupId, selectedGroupId]);
  const groupStock = useMemo(
    () => (sku && group && !isArchived ? groupStockOf(sku, branches, group.group_id) : undefined),
    [sku, branches, group, isArchived],
  );

  return {
    group,
    groupStock,
    canBuy: Boolean(sku?.isActive && groupStock?.canBuy),
    /** Not merely the opposite: without the customer's branch group, the stock is unknown. */
    isSoldOut: groupStock?.canBuy === false,
    isUnknown: sku !== undefined && !isArchived && !group,
    isCodAvailable: sku !== undefined && isCodAvailable(sku, branches),
    stockGroups: stockGroups.data,
    /** Only when they did not come. */
    retryStockGroups: stockGroups.error && !stockGroups.data ? loadStockGroups : undefined,
    stockInfo,
    /** The tab on which the reminder sheet is open. */
    sheetTab,
    openReminder: useLatestCallback(() => openSheet(REMINDER_TAB)),
    openPreOrder: useLatestCallback(() => openSheet(PRE_ORDER_TAB)),
    closeReminder: () => setSheetTab(undefined),
    // Prices differ by region, so the page is opened anew.
    changeGroup: useLatestCallback((chosenId: string) => {
      // The cart does not sell from a link's region until the customer has chosen it.
      if (chosenId === group?.group_id && chosenId === selectedGroupId) return;
      setSelectedGroupId(chosenId);
      const sale = product?.event && {
        eventId: product.event.eventId || params.eventId,
        idItemLegacy: params.idItemLegacy ?? params.idItem,
      };
      navigation.replace('ProductDetailScreen', { idSku: sku?.id, ...sale, disableAnimation: true });
    }),
  };
}
