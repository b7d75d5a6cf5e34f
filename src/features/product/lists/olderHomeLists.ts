/*
 * Serves three product lists from three sources: REST for what is new, a GraphQL operation for
 * what is coming soon, and `useListState` for the parade. Callers get a request function beside
 * the state; the first two start from the same first page and limit.
 */
import { useCallback } from 'react';
import { AppSettings } from '@/config/AppSettings';
import type { ErrorListener } from '@/core/errors/AppError';
import { RestServices } from '@/core/rest/RestServices';
import { createViewModel } from '@/core/view-model/createViewModel';
import { type DataHookListener, useOperation } from '@/core/view-model/useOperation';
import {
  AllProductSkuByComingSoonDocument,
  type AllProductSkuByComingSoonQuery,
  GetParadeDocument,
  type GetParadeQuery,
} from '@/graphql/generated/operations';
import { launchEntry } from '@/state/product/restProduct';
import { rows } from '@/state/restBody';
import { useListState } from './useListState';

const FIRST_PAGE: { page?: number; limit?: number } = { page: 1, limit: AppSettings.limitProductSearch };

export function useProductWhatsNew() {
  return createViewModel({
    service: (query?: object) => RestServices.products.discovery.whatsNew(query),
    transform: rows(launchEntry),
    param: FIRST_PAGE,
  });
}

export function useProductComingSoonGraphql(listener?: DataHookListener<AllProductSkuByComingSoonQuery>) {
  const [send, { loading, data, previousData }] = useOperation(AllProductSkuByComingSoonDocument, {
    ...listener,
    appendPages: true,
  });
  // Keeps its identity while `send` does. Params replace the defaults key by key: `{ page: 2 }`
  // still sends the default limit.
  const request = useCallback(
    (params?: typeof FIRST_PAGE) => void send({ ...FIRST_PAGE, ...params }),
    [send],
  );
  // During a reload `data` can be undefined, and the previous answer then keeps the list on show.
  const productComingSoon = (data ?? previousData)?.allProductSKUByComingSoon;
  return [request, { isLoadingProductComingSoon: loading, productComingSoon }] as const;
}

/**
 * Reads nothing held, so each answer replaces entries, title and countdown together.
 */
function takeParade({ getParade: { edges, title, countdown } }: GetParadeQuery) {
  return { data: edges, title, countdown, loading: false };
}

export function useGetProductParade(listener?: ErrorListener) {
  return useListState(GetParadeDocument, takeParade, listener);
}
