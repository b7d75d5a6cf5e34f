/*
 * Serves the video feed and records views. `toVideo` is shared with the home page, so a change to
 * it shows in both places.
 */
import type {
  MutationViewVideoShoppingArgs,
  QueryAllVideoShoppingArgs,
} from '../../src/graphql/generated/schema';
import type { Area } from '../http/area';
import type { Shopper } from '../shop/catalogue/search';
import { recordView, type Video, videoFeed } from '../shop/videos';
import { shopperOf, toCard } from './catalogueViews';

/** The type `VideoShoppingList`. */
export const toVideo = (shopper: Shopper, video: Video) => ({
  ...video,
  // A function, which GraphQL calls only when a query selects `skus`; otherwise no cards are
  // built.
  skus: () => video.skus.map((sku) => toCard(shopper, sku)),
});

export const videosArea: Area = {
  resolvers: {
    allVideoShopping: (args: QueryAllVideoShoppingArgs, context) => ({
      edges: videoFeed(context.shop, args).map((video) => toVideo(shopperOf(context), video)),
    }),
    viewVideoShopping: ({ requestBody }: MutationViewVideoShoppingArgs, { shop }) => {
      recordView(shop, requestBody);
      return { isSuccess: true };
    },
  },
};
