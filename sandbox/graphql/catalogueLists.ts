/*
 * Answers the catalogue queries that return many SKUs: product lists, counts, events, parades and
 * launches, together with page banners. A resolver first derives the shopper from the request,
 * then picks SKUs, by search or from an event, and lets `connectionOf` page them and turn them
 * into the view the query needs. The shopper goes into both the search and the view, so that
 * branch and member count the same way in each.
 */
import type {
  QueryAllProductSkuByComingSoonArgs,
  QueryAllProductSkuByLaunchingDateArgs,
  QueryCountProductListArgs,
  QueryGetEventArgs,
  QueryGetPageBannerArgs,
  QueryGetParadeArgs,
  QueryGetProductListArgs,
} from '../../src/graphql/generated/schema';
import type { Area } from '../http/area';
import { dealStock, requireEvent, type ShopEvent } from '../shop/catalogue/events';
import { facetsOf, filterInForce } from '../shop/catalogue/facets';
import { pageBannerOf } from '../shop/catalogue/pageBanners';
import { bannerOf } from '../shop/catalogue/pictures';
import { toListPrice } from '../shop/catalogue/prices';
import { matchesKeyword, type Shopper, searchSkus } from '../shop/catalogue/search';
import { HOUR, roll, seededAt } from '../shop/catalogue/seed';
import type { Sku } from '../shop/catalogue/types';
import { shopperOf, toAppScreen, toCard, toComingSoonSku, toProductSku } from './catalogueViews';
import { connectionOf } from './paging';

/**
 * The deal fields are spread over the ordinary card, so they must come after it to win.
 * Availability follows the quota instead of branch stock: with a quota of 10, the card is
 * available at 9 sold and no longer at 10.
 */
function toEventCard(shopper: Shopper, event: ShopEvent, sku: Sku) {
  const deal = event.deals.find((each) => each.sku === sku);
  // Deals are matched by object identity. A SKU of the event that has no deal keeps its normal
  // card and price.
  if (!deal) return toCard(shopper, sku);
  return {
    ...toCard(shopper, sku),
    isAvailable: deal.sold < deal.quota,
    price: toListPrice({ top: sku.normalPrice, bottom: deal.price }),
    event: { ...dealStock(deal), eventLegacyId: deal.legacyId },
    appScreen: toAppScreen('PRODUCT_DETAIL', sku.product.name, { skuCode: sku.id, eventId: deal.id }),
  };
}

/**
 * An event without a schedule passes that empty value on. Otherwise the shop's own clock is sent
 * along as `now`, beside the times of the schedule.
 */
const toEventDetail = ({ shop }: Shopper, { key, title, description, terms, schedule, skus }: ShopEvent) => ({
  key,
  title,
  description,
  termsAndCondition: terms,
  image: bannerOf(shop, skus, { title, width: 1080, height: 312 }),
  schedule: schedule && { ...schedule, now: shop.now() },
  counterPage: { inPage: 20 + roll(key, 200), total: 1500 + roll(key, 20_000) },
});

export const catalogueListsArea: Area = {
  resolvers: {
    getProductList(args: QueryGetProductListArgs, context) {
      const shopper = shopperOf(context);
      // The search, the facets and the filter in force all read the same arguments. Facets are
      // worked out only on request and are null otherwise.
      return {
        ...connectionOf(searchSkus(shopper, args), args, (sku) => toCard(shopper, sku)),
        mainFilter: args.isShowMainFilter ? facetsOf(shopper, args) : null,
        filter: filterInForce(shopper, args),
      };
    },

    // Counts the whole search result, not one page of it.
    countProductList: (args: QueryCountProductListArgs, context) => ({
      count: searchSkus(shopperOf(context), args).length,
    }),

    getEvent(args: QueryGetEventArgs, context) {
      const shopper = shopperOf(context);
      const event = requireEvent(context.shop, args.key);
      // The keyword is applied before paging, so the connection covers only the matching SKUs of
      // the event.
      const skus = event.skus.filter((sku) => matchesKeyword(sku, args.keyword));
      return {
        ...connectionOf(skus, args, (sku) => toEventCard(shopper, event, sku)),
        detail: args.isShowDetail ? toEventDetail(shopper, event) : null,
      };
    },

    // An id takes precedence, and the path is used only when the id is null or undefined.
    getPageBanner: ({ pageBannerListType, id, path }: QueryGetPageBannerArgs, context) =>
      pageBannerOf(shopperOf(context), pageBannerListType, id ?? path ?? ''),

    getParade(args: QueryGetParadeArgs, context) {
      const shopper = shopperOf(context);
      // The countdown hangs on the time the shop was seeded, not on the time of the request. It
      // starts one hour before that and ends seven hours after it, eight hours in all.
      const start = seededAt(context.shop) - HOUR;
      // The arguments steer the search but not the paging: the empty object leaves the connection
      // to its defaults.
      return {
        ...connectionOf(searchSkus(shopper, args), {}, (sku) => toCard(shopper, sku)),
        title: args.productListType === 'LIMITED_DEAL' ? 'Penawaran Terbatas' : 'Promo Hari Ini',
        countdown: { start, end: start + 8 * HOUR },
      };
    },

    allProductSKUByComingSoon(args: QueryAllProductSkuByComingSoonArgs, context) {
      const shopper = shopperOf(context);
      // The list type is fixed here, and the arguments of the query serve for paging only.
      const skus = searchSkus(shopper, { productListType: 'COMING_SOON' });
      return connectionOf(skus, args, (sku) => toComingSoonSku(shopper, sku));
    },

    allProductSKUByLaunchingDate(args: QueryAllProductSkuByLaunchingDateArgs, context) {
      const shopper = shopperOf(context);
      // The launch type doubles as the list type and the category id as the category, which lets
      // the ordinary search do the work.
      const skus = searchSkus(shopper, {
        productListType: args.launchingDateType,
        category: args.categoryId,
      });
      return connectionOf(skus, args, (sku) => toProductSku(shopper, sku));
    },
  },
};
