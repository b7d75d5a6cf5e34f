import { useEffect, useRef } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import type { ListHandle } from '@/components/lists/List';
import { useAllOrderStatusList } from '@/features/orders/hooks/useAllOrderStatusList';
import { usePurchaseHistory } from '@/features/orders/hooks/usePurchaseHistory';
import type { OrderSummary } from '@/features/orders/Order';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isFiltering, toOrderQuery } from './historyFilter';
import { useHistoryFilter } from './useHistoryFilter';

/** A number stands for a placeholder card. */
export type HistoryRow = OrderSummary | number;

const PLACEHOLDERS = Array.from({ length: 10 }, (_, index) => index);

export function usePurchaseHistoryScreen() {
  const navigation = useAppNavigation();
  const toast = useRef<AlertMessageHandle>(null);
  const list = useRef<ListHandle<HistoryRow>>(null);
  const { filter, clear, bar, statusSheet, dateSheet } = useHistoryFilter();
  const [getOrderTypes, { data: orderTypes }] = useAllOrderStatusList();
  const [getOrders, { loading, data: orders, meta }] = usePurchaseHistory({
    onError: (_code, message) => toast.current?.showAlert({ message }),
  });

  const reload = useLatestCallback(() => {
    getOrderTypes();
    getOrders(toOrderQuery(filter, 1));
  });

  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
    reload();
  }, [filter, reload]);

  function onSuccessDelete(isCancelled: boolean) {
    if (!isCancelled) return;
    toast.current?.showAlert({ message: translate('history.success_canceled'), imageType: 'Success' });
    reload();
  }

  const openOrder = useLatestCallback(({ code }: OrderSummary) =>
    navigation.navigate('PurchaseHistoryDetailScreen', { id: code, onSuccessDelete }),
  );

  const isLoadingFirst = loading && orders.length === 0;
  const rows: readonly HistoryRow[] = isLoadingFirst ? PLACEHOLDERS : orders;

  return {
    toast,
    list,
    rows,
    isLoadingFirst,
    isLoadingMore: loading && meta?.currentPage !== 1,
    isFiltering: isFiltering(filter),
    bar: { ...bar, onSearch: reload },
    statusSheet: { ...statusSheet, data: orderTypes?.edges ?? [] },
    dateSheet,
    reload,
    openOrder,
    loadMore() {
      if (!loading && meta?.hasNextPage) getOrders(toOrderQuery(filter, meta.currentPage + 1));
    },
    goShopping() {
      clear();
      navigation.navigate('BERANDA');
    },
  };
}
