import { useMemo, useRef } from 'react';
import type { ErrorListener } from '@/core/errors/AppError';
import { useOperation } from '@/core/view-model/useOperation';
import { AllOrdersDocument, type AllOrdersQueryVariables } from '@/graphql/generated/operations';

const PAGE_SIZE = 10;

export type OrderQuery = Omit<AllOrdersQueryVariables, 'limit'>;

/** The member's orders, page after page. They stay until the next answer, whatever fails meanwhile. */
export function usePurchaseHistory(listener?: ErrorListener) {
  const [send, { loading, data, previousData, error, variables }] = useOperation(AllOrdersDocument, {
    appendPages: true,
    followCache: true,
    onError: listener?.onError,
  });
  const lastFilter = useRef('{}');

  function getPurchaseHistoryList({ page, ...filter }: OrderQuery) {
    const isSameFilter = JSON.stringify(filter) === lastFilter.current;
    lastFilter.current = JSON.stringify(filter);
    void send({ ...filter, page: isSameFilter ? page : 1, limit: PAGE_SIZE });
  }
  const retry = () => {
    if (variables) void send(variables);
  };

  const edges = (data ?? previousData)?.allOrders?.edges;
  // An order placed between two pages pushes the last one of a page onto the next.
  const orders = useMemo(() => [...new Map(edges?.map((order) => [order.id, order])).values()], [edges]);

  const pageInfo = data?.allOrders?.pageInfo;
  const lacksPage = (variables?.page ?? 1) > (pageInfo?.currentPage ?? 0);
  const isLoadingAnotherPage = loading && variables?.page !== pageInfo?.currentPage;
  const meta = isLoadingAnotherPage ? undefined : pageInfo;
  return [
    getPurchaseHistoryList,
    {
      loading,
      data: orders,
      /** Why a page is missing. Through the failure of a mere reload, all are here. */
      error: lacksPage ? error : undefined,
      retry,
      meta,
      isFilterAnswered: Boolean(data),
    },
  ] as const;
}
