/*
 * Answers queries about a single product or SKU, with its relatives, questions, stock and deal,
 * and takes reminders and deal checks. Ids and SKU codes are resolved first through `requireSku`
 * or `orNotFound`, so the views work with real catalogue objects. Stock is looked up per branch
 * and then gathered by branch group. Adding a reminder is the one operation here that is there to
 * change the shop's state; the answer that follows reads it back.
 */
import type {
  MutationAddProductSkuToRemindMeArgs,
  MutationValidateCheckoutSpecialEventArgs,
  ProductListType,
  QueryAllProductFaQsByProductIdArgs,
  QueryAllRelatedProductsBySkuIdArgs,
  QueryCheckoutStockInfoBySkuIdArgs,
  QueryGetStockGroupBySkuIdArgs,
  QueryProductByIdArgs,
  QueryProductByLegacyItemIdArgs,
  QueryProductBySkuIdArgs,
} from '../../src/graphql/generated/schema';
import type { Area, Context } from '../http/area';
import { BRANCH_GROUPS, ONLINE_BRANCH } from '../shop/branches';
import { canBuyDeal, dealStock, findDeal } from '../shop/catalogue/events';
import { findProduct, findSkuByLegacyId, orNotFound, requireSku } from '../shop/catalogue/products';
import { questionsOf } from '../shop/catalogue/questions';
import { addReminders, isReminded } from '../shop/catalogue/reminders';
import { searchSkus } from '../shop/catalogue/search';
import { isInStock, quantityAt, type StockState, stockStateAt } from '../shop/catalogue/stock';
import type { Sku } from '../shop/catalogue/types';
import { shopperOf, toProduct, toProductSku } from './catalogueViews';
import { connectionOf } from './paging';

/**
 * Adds the running data of a deal to the plain product. The id may be the deal's own or its legacy
 * number, and may be missing.
 */
function toProductWithDeal(context: Context, sku: Sku, dealId: string | number | null | undefined) {
  const product = toProduct(shopperOf(context), sku.product);
  const found = findDeal(context.shop, dealId);
  // An unknown deal and a deal on another product both end here, since a missing `found` gives
  // undefined. They are ignored, not refused. A deal on a sister SKU of the same product does
  // pass, and `skuId` below tells which SKU it is for.
  if (found?.deal.sku.product !== sku.product) return product;
  const { deal, event } = found;
  return {
    ...product,
    event: {
      ...event.schedule,
      ...dealStock(deal),
      eventId: deal.id,
      eventLegacyId: deal.legacyId,
      skuId: deal.sku.id,
      price: deal.price,
    },
  };
}

/**
 * Makes one resolver per list type. The search finds SKUs, but each is answered as its whole
 * product.
 */
const relatives =
  (productListType: ProductListType) => (args: QueryAllRelatedProductsBySkuIdArgs, context: Context) => {
    const shopper = shopperOf(context);
    const skus = searchSkus(shopper, { productListType, relatedSkuId: args.id });
    return connectionOf(skus, args, (sku) => toProduct(shopper, sku.product));
  };

/**
 * REMAINING has no entry, because its text needs the quantity. `stockText` handles it first, which
 * also narrows the state to the keys of this table.
 */
const STOCK_TEXTS = {
  AVAILABLE: 'Tersedia',
  PRE_ORDER: 'Pre-Order',
  RESTOCK: 'On Restock',
  SOLD_OUT: 'Habis',
};

/**
 * A REMAINING state with quantity 3 gives `Sisa 3`; the other states ignore the quantity.
 */
const stockText = (state: StockState, quantity: number) =>
  state === 'REMAINING' ? `Sisa ${quantity}` : STOCK_TEXTS[state];

export const catalogueProductsArea: Area = {
  resolvers: {
    productById: ({ id }: QueryProductByIdArgs, context) =>
      toProduct(shopperOf(context), orNotFound(findProduct(id))),

    productBySKUId: ({ skuId, eventId }: QueryProductBySkuIdArgs, context) =>
      toProductWithDeal(context, requireSku(skuId), eventId),

    productByLegacyItemId({ id, eventId, eventLegacyId }: QueryProductByLegacyItemIdArgs, context) {
      const sku = orNotFound(findSkuByLegacyId(id));
      // The product carries its other SKUs as well, so `selectedSku` names the one the legacy id
      // stood for. The legacy deal number counts only when no `eventId` is given.
      return { id, selectedSku: sku.id, product: toProductWithDeal(context, sku, eventId ?? eventLegacyId) };
    },

    allProductFAQsByProductId: (args: QueryAllProductFaQsByProductIdArgs) =>
      connectionOf(questionsOf(orNotFound(findProduct(args.id))), args, (entry) => entry),

    allRelatedProductsBySKUId: relatives('SIMILAR_PRODUCT'),
    allPopularProductsBySKUId: relatives('RELATED_PRODUCT'),

    getStockGroupBySKUId({ id }: QueryGetStockGroupBySkuIdArgs, { shop }) {
      const sku = requireSku(id);
      // The group of the online branch is skipped, because this answer is about stores to visit.
      return BRANCH_GROUPS.filter((group) => group.id !== ONLINE_BRANCH.groupId).map(({ name, branches }) => {
        // Each branch is asked on its own, since asking for the whole group would not tell which
        // cities have stock. Two cities with stock give `Tersedia di 2 toko`.
        const stores = branches.filter((branch) => isInStock(shop, sku, [branch])).map(({ city }) => city);
        const stock =
          stores.length > 0
            ? { type: 'AVAILABLE', text: `Tersedia di ${stores.length} toko` }
            : { type: 'SOLD_OUT', text: 'Stok habis' };
        // The branch to select is the first of the group, whether or not it is the one with stock.
        return { name, selectBranchId: branches[0]?.id, stores, ...stock };
      });
    },

    checkoutStockInfoBySKUId({ id }: QueryCheckoutStockInfoBySkuIdArgs, context) {
      const { shop, member } = shopperOf(context);
      const sku = requireSku(id);
      // Unlike the stock groups above, this covers the online branch too and reports the exact
      // state of each branch.
      return BRANCH_GROUPS.map(({ name, branches }) => ({
        name,
        items: branches.map((branch) => {
          // The state is read once and used for both `type` and `text`, so the two cannot
          // disagree.
          const type = stockStateAt(shop, sku, branch);
          return {
            stockBranchId: branch.id,
            name: branch.city,
            initial: branch.publicInitial,
            type,
            text: stockText(type, quantityAt(shop, sku, branch)),
            isReminded: isReminded(shop, sku, branch, member?.email),
          };
        }),
      }));
    },

    addProductSKUToRemindMe(
      { requestBody: { id, email, branchIds } }: MutationAddProductSkuToRemindMeArgs,
      context,
    ) {
      const shopper = shopperOf(context);
      const sku = requireSku(id);
      // Reminders are stored before the answer is built, so `isReminded` already includes them. An
      // unknown SKU has been refused by then and stores nothing.
      addReminders(context.shop, sku, branchIds, email);
      // The address is passed on because a guest has no member whose email could be used to look
      // the reminders up.
      return toProductSku(shopper, sku, email);
    },

    // A deal that cannot be bought may show up as false or as an error raised by `canBuyDeal`, so
    // callers must handle both.
    validateCheckoutSpecialEvent: ({ requestBody }: MutationValidateCheckoutSpecialEventArgs, { shop }) => ({
      isValid: canBuyDeal(shop, requestBody.eventId),
    }),
  },
};
