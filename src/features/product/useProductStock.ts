/*
 * Binds three stock requests to view models: two GraphQL queries by SKU id, and one REST call by
 * legacy item id. Each hook only passes on the caller's listener, so loading, data and errors are
 * handled by the view model. The hooks share no state here.
 */
import { RestServices } from '@/core/rest/RestServices';
import { type Read, record } from '@/core/rest/readers';
import { createGraphqlViewModel } from '@/core/view-model/createGraphqlViewModel';
import { createViewModel } from '@/core/view-model/createViewModel';
import type { ViewModelListener } from '@/core/view-model/ViewModel';
import {
  GetCheckoutStockInfoBySkuIdDocument,
  type GetCheckoutStockInfoBySkuIdQuery,
  GetStockGroupBySkuIdDocument,
  type GetStockGroupBySkuIdQuery,
} from '@/graphql/generated/operations';
import { stock } from '@/state/product/restProduct';
import { rows } from '@/state/restBody';

/**
 * Taken from the generated query, so a changed selection there shows up as a type error where
 * these fields are used.
 */
export type CheckoutStockInfo = GetCheckoutStockInfoBySkuIdQuery['checkoutStockInfoBySKUId'][number];
export type StockInfoItem = CheckoutStockInfo['items'][number];
export type StockGroup = GetStockGroupBySkuIdQuery['getStockGroupBySKUId'][number];

/**
 * Reads the REST body, and through `Read` also sets the type that the listener receives, so the
 * two cannot drift apart.
 */
const branchStock = record({ branch: rows(stock) });

/** Every branch's stock, by branch group. */
export function useGetProductStockBySkuId(listener?: ViewModelListener<CheckoutStockInfo[]>) {
  return createGraphqlViewModel({ service: GetCheckoutStockInfoBySkuIdDocument, listener });
}

/** One summary for each branch group. */
export function useGetStockGroupBySkuId(listener?: ViewModelListener<StockGroup[]>) {
  return createGraphqlViewModel({ service: GetStockGroupBySkuIdDocument, listener });
}

/** The REST API's stock, by legacy item id. */
export function useGetProductStock(listener?: ViewModelListener<Read<typeof branchStock>>) {
  return createViewModel({
    service: (itemId: string) => RestServices.products.product.detailStock(itemId),
    transform: branchStock,
    listener,
  });
}
