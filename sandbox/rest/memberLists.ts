/*
 * Serves a member's own reviews and watchlist in the legacy REST format. The two GET routes fetch
 * the member's complete list, convert it and let pageOf cut out the requested page, so meta.total
 * counts the list before paging. The POST and DELETE routes change the same watchlist that the GET
 * route reads.
 */
import { Router } from 'express';
import { shopperOf } from '../graphql/catalogueViews';
import { type Area, json } from '../http/area';
import { findSkuByLegacyId, orNotFound } from '../shop/catalogue/products';
import { type Review, reviewsBy } from '../shop/reviews';
import { requireMember } from '../shop/tokens';
import { unwatch, watch, watchlistOf } from '../shop/watchlist';
import { toParadeEntry } from './productRecords';
import { pageOf } from './query';

/**
 * Takes sku out of the review so that the product fields can be written as nested records.
 * createdAt counts seconds while Date expects milliseconds, hence the factor: 1700000000 becomes
 * 2023-11-14T22:13:20.000Z.
 */
const toRestReview = ({ sku, ...review }: Review) => ({
  IDReview: review.id,
  item: { IDItem: sku.legacyId },
  product: { Name: sku.product.name },
  Rating: review.stars,
  Title: review.title,
  Content: review.content,
  total_helpful: review.helpfulTotal,
  createdAt: new Date(review.createdAt * 1000).toISOString(),
});

export const memberListsArea: Area = {
  routes: Router()
    .get(
      '/v1.6/products/review',
      json(({ query }, context) =>
        pageOf(query, reviewsBy(context.shop, requireMember(context)).map(toRestReview)),
      ),
    )
    .get(
      '/v1.6/products/watchlist',
      json(({ query }, context) => {
        const shopper = shopperOf(context);
        const skus = watchlistOf(context.shop, requireMember(context));
        // isActive is added here because toParadeEntry supplies just the item and its stock.
        return pageOf(
          query,
          skus.map((sku) => ({ ...toParadeEntry(shopper, sku), isActive: sku.isActive })),
        );
      }),
    )
    .post(
      '/v1.6/products/watchlist',
      json(({ body }, context) => {
        // Arguments are evaluated from left to right, so the member is settled before the product
        // is looked up. A missing product_id becomes NaN, which equals no number.
        watch(context.shop, requireMember(context), orNotFound(findSkuByLegacyId(Number(body?.product_id))));
        return { data: { success: true } };
      }),
    )
    .delete(
      '/v1.6/products/watchlist/:id',
      json(({ params }, context) => ({
        data: {
          deleted: unwatch(context.shop, requireMember(context), (sku) => sku.legacyId === Number(params.id)),
        },
      })),
    ),
};
