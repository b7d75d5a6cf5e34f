/*
 * Joins the filter, the order list and the status list into the one object that the history screen
 * draws. A new filter scrolls the list to its top and asks for page 1, while later pages come
 * through loadMore with the same filter. Orders of the former filter stay in the rows until the
 * new answer arrives or its request fails. Failures reach the screen in two ways: as a toast once
 * the current filter has been answered, and as a message with a retry while a page is lacking.
 */
import { useEffect, useRef } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useLatch } from '@/components/hooks/useLatch';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import type { ListHandle } from '@/components/lists/List';
import { nextPageOf } from '@/core/view-model/connection';
import { useAllOrderStatusList } from '@/features/orders/hooks/useAllOrderStatusList';
import { useCancellationToast } from '@/features/orders/hooks/useCancellationToast';
import { usePurchaseHistory } from '@/features/orders/hooks/usePurchaseHistory';
import type { OrderSummary } from '@/features/orders/Order';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isFiltering, toOrderQuery } from './historyFilter';
import { useHistoryFilter } from './useHistoryFilter';

/** A number stands for a placeholder card. */
export type HistoryRow = OrderSummary | number;

/**
 * Ten cards, as many as one page of orders holds.
 */
const PLACEHOLDERS = Array.from({ length: 10 }, (_, index) => index);

export function usePurchaseHistoryScreen() {
  const navigation = useAppNavigation();
  const toast = useRef<AlertMessageHandle>(null);
  const list = useRef<ListHandle<HistoryRow>>(null);
  const { filter, clear, bar, statusSheet, dateSheet } = useHistoryFilter();
  const [getOrderTypes, { data: orderTypes, error: typesError }] = useAllOrderStatusList();
  const [getOrders, { loading, data, meta, error, retry, isFilterAnswered }] = usePurchaseHistory({
    onError(_code, message): void {
      // Without an answer, the page itself shows the message. Covered, it would repeat that of the order above it.
      if (isFilterAnswered && navigation.isFocused()) toast.current?.showAlert({ message });
    },
  });

  // The former filter's orders stay while the new one loads, but are not back for a retry once that has failed.
  const hasFilterFailed = useLatch(error !== undefined, !isFilterAnswered);
  const orders = hasFilterFailed ? [] : data;

  // Also serves as the search handler and the screen's reload. The status list is requested along
  // with the orders, but its hook sends nothing once it has an answer.
  const reload = useLatestCallback(() => {
    getOrderTypes();
    getOrders(toOrderQuery(filter, 1));
  });

  // Runs on mount and whenever the filter changes. It relies on reload keeping its identity
  // between renders, for a new one each time would scroll and ask again.
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
    reload();
  }, [filter, reload]);

  const onSuccessDelete = useCancellationToast(toast);
  const openOrder = useLatestCallback(({ code }: OrderSummary) =>
    navigation.navigate('PurchaseHistoryDetailScreen', { id: code, onSuccessDelete }),
  );

  // With orders already held, a load leaves them in place, so placeholders show only when there is
  // nothing else to draw.
  const isLoadingFirst = loading && orders.length === 0;
  const rows: readonly HistoryRow[] = isLoadingFirst ? PLACEHOLDERS : orders;

  return {
    toast,
    list,
    rows,
    isLoadingFirst,
    /** Why there are no orders, or why they end before the last page. */
    failure: error && { message: error.message, onRetry: retry },
    isLoadingMore: loading && meta?.currentPage !== 1,
    isFiltering: isFiltering(filter),
    bar: {
      ...bar,
      onSearch: reload,
      // Gives a status list that failed to load another chance just when the customer wants it.
      onPressStatusFilter() {
        getOrderTypes();
        bar.onPressStatusFilter();
      },
    },
    statusSheet: {
      ...statusSheet,
      data: orderTypes?.edges,
      failure: typesError && { message: typesError.message, onRetry: getOrderTypes },
    },
    dateSheet,
    reload,
    openOrder,
    // Does nothing during a load or without a next page, so a list that reports its end repeatedly
    // sends one request per page. After page 1 of 3, for example, it asks for page 2 with the
    // filter unchanged.
    loadMore() {
      const page = nextPageOf(meta);
      if (!loading && page) getOrders(toOrderQuery(filter, page));
    },
    goShopping() {
      clear();
      navigation.navigate('BERANDA');
    },
  };
}
