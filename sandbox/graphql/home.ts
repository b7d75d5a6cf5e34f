/*
 * Answers the home page query by running one builder per requested section and merging what they
 * return into a single object. The builders sit in a table keyed by section type, and each puts
 * its data under a key of its own, so the merge loses nothing. Some need just the shop, others the
 * whole shopper.
 */
import type { HomeDataTypesListItem, QueryGetHomeDataArgs } from '../../src/graphql/generated/schema';
import type { Area } from '../http/area';
import type { Shopper } from '../shop/catalogue/search';
import { announcements, homeBanners, longBanner } from '../shop/home/banners';
import { homeParade, setHomeParade } from '../shop/home/parade';
import { mostSearched, popularCategories, torvakValues } from '../shop/home/shortcuts';
import { videos } from '../shop/videos';
import { shopperOf } from './catalogueViews';
import { toVideo } from './videos';

const SECTIONS: Record<HomeDataTypesListItem, (shopper: Shopper) => object> = {
  ANNOUNCEMENT: ({ shop }) => ({ announcement: announcements(shop) }),
  BANNER: ({ shop }) => ({ banner: homeBanners(shop) }),
  CATEGORY_POPULAR: ({ shop }) => ({ categoryPopular: popularCategories(shop) }),
  LONG_BANNER: ({ shop }) => ({ longBanner: longBanner(shop) }),
  MOST_SEARCH: (shopper) => ({ mostSearch: mostSearched(shopper) }),
  PARADE: (shopper) => ({ parade: homeParade(shopper) }),
  // Adds no field, but the `Record` type demands an entry for it.
  TAG_SCHEMA: () => ({}),
  TORVAK_VALUE: ({ shop }) => ({ torvakValue: torvakValues(shop) }),
  VIDEO_SHOPPING: (shopper) => ({
    videoShopping: videos(shopper.shop).map((video) => toVideo(shopper, video)),
  }),
};

export const homeArea: Area = {
  resolvers: {
    // `['BANNER', 'PARADE']` gives `{ banner, parade }`, and an empty list gives `{}`.
    getHomeData: ({ homeDataTypes }: QueryGetHomeDataArgs, context) =>
      Object.assign({}, ...homeDataTypes.map((type) => SECTIONS[type](shopperOf(context)))),
  },
  controls: { setHomeParade },
};
