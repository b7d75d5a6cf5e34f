/*
 * Shows and edits the signed-in member's watchlist. Reading it can also shrink it, since the first
 * page drops inactive SKUs and reports how many went. Adding and removing both answer with the SKU
 * itself, not with the list.
 */
import type {
  MutationAddProductSkuToWatchlistArgs,
  MutationRemoveProductSkuFromWatchlistArgs,
  QueryGetWatchlistArgs,
} from '../../src/graphql/generated/schema';
import type { Area } from '../http/area';
import { requireSku } from '../shop/catalogue/products';
import { requireMember } from '../shop/tokens';
import { unwatch, watch, watchlistOf } from '../shop/watchlist';
import { shopperOf, toCard, toProductSku } from './catalogueViews';
import { connectionOf } from './paging';

export const watchlistArea: Area = {
  resolvers: {
    getWatchlist(args: QueryGetWatchlistArgs, context) {
      const { shop } = context;
      const member = requireMember(context);
      const shopper = shopperOf(context);
      // Must run before `watchlistOf`, so that totals and pages leave out what was dropped. Later
      // pages skip it, because a removal between two pages would shift the entries.
      const deletedCount = (args.page ?? 1) > 1 ? 0 : unwatch(shop, member, (sku) => !sku.isActive);
      return {
        ...connectionOf(watchlistOf(shop, member), args, (sku) => toCard(shopper, sku)),
        deletedCount,
      };
    },

    addProductSKUToWatchlist({ id }: MutationAddProductSkuToWatchlistArgs, context) {
      const sku = requireSku(id);
      watch(context.shop, requireMember(context), sku);
      return toProductSku(shopperOf(context), sku);
    },

    removeProductSKUFromWatchlist({ id }: MutationRemoveProductSkuFromWatchlistArgs, context) {
      const sku = requireSku(id);
      // Matches by identity, so the list must hold the same objects that `requireSku` returns.
      unwatch(context.shop, requireMember(context), (watched) => watched === sku);
      return toProductSku(shopperOf(context), sku);
    },
  },
};
