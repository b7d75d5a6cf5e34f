/*
 * Picks the banners for a list page. pageBannerOf hands the page's type and key to the matching
 * builder in PAGES, which resolves the key to a brand, category, tag, keyword page or event. The
 * builders run searchSkus for the shopper and draw the goods found into a picture, so a banner
 * shows what that shopper's list holds. A key that resolves to nothing gives undefined, which
 * becomes the empty NO_BANNERS.
 */
import type { PageBanner, PageBannerListType } from '../../../src/graphql/generated/schema';
import type { Promotion } from '../../media/urls';
import { BRANDS } from './brands';
import { CATEGORY_TREE } from './categories';
import { EVENT_KEYS, findEvent } from './events';
import { bannerOf } from './pictures';
import { type Search, type Shopper, searchSkus } from './search';
import { TAGS } from './tags';

/** The one keyword page that has banners. Its mini banner's picture is missing. */
const KEYWORD_BANNER_PATH = 'air-fryer-murah';

const STRIP = { width: 1080, height: 270 };
const NARROW = { width: 176, height: 88 };

/**
 * Shared by the pages without banners and spread into the others, where the copy is shallow:
 * replace miniBanners, never push to it.
 */
const NO_BANNERS: PageBanner = {
  bannerLink: null,
  miniBanners: [],
  mobileLargeBanner: null,
  mobilePageBanner: null,
};

/**
 * bannerOf draws the first three distinct kinds, so the search order matters: newest first, or
 * best match when there is a keyword.
 */
const pictureOf = (shopper: Shopper, search: Search, promotion: Promotion) =>
  bannerOf(shopper.shop, searchSkus(shopper, search), promotion);

const headed = (shopper: Shopper, search: Search, title: string, subtitle: string): PageBanner => ({
  ...NO_BANNERS,
  mobilePageBanner: pictureOf(shopper, search, { title, subtitle, ...STRIP }),
});

/** Two narrow banners, each leading to a brand that has goods in the list. */
const brandMinis = (shopper: Shopper, search: Search) =>
  BRANDS.filter(({ id }) => searchSkus(shopper, { ...search, brand: id }).length > 0)
    .slice(0, 2)
    .map(({ id, name, path }) => ({
      link: `${shopper.shop.origin}/brands/${path}`,
      mobile: pictureOf(shopper, { ...search, brand: id }, { title: name, ...NARROW }),
    }));

/** Each gets the brand's id, or the page's path. */
const PAGES: Record<PageBannerListType, (shopper: Shopper, key: string) => PageBanner | undefined> = {
  BRAND(shopper, id) {
    const brand = BRANDS.find((each) => each.id === id);
    return brand && headed(shopper, { brand: id }, brand.name, 'Produk asli, bergaransi resmi');
  },

  // miniBanners has to follow the spread, or the empty list from headed would replace it.
  CATEGORY(shopper, path) {
    const category = CATEGORY_TREE.find((each) => each.path === path);
    return (
      category && {
        ...headed(shopper, { path }, category.name, 'Pilihan lengkap, harga bersahabat'),
        miniBanners: brandMinis(shopper, { path }),
      }
    );
  },

  TAG(shopper, tag) {
    const title = TAGS.find(({ path }) => path === tag)?.name;
    if (!title) return undefined;
    return {
      ...NO_BANNERS,
      mobileLargeBanner: pictureOf(
        shopper,
        { tag },
        { title, action: 'Lihat yang Terbaru', width: 1080, height: 400 },
      ),
      bannerLink: `${shopper.shop.origin}/whats-new`,
    };
  },

  // The search needs its own words: matchesKeyword splits on white space only, so the path would
  // be sought as one piece of text.
  KEYWORD(shopper, path) {
    if (path !== KEYWORD_BANNER_PATH) return undefined;
    return {
      ...headed(shopper, { keyword: 'air fryer' }, 'Air Fryer Murah', 'Renyah tanpa minyak'),
      miniBanners: [{ link: null, mobile: `${shopper.shop.origin}/media/withdrawn.png` }],
    };
  },

  REGEVENT(shopper, key) {
    const event = findEvent(shopper.shop, key);
    if (event?.key !== EVENT_KEYS.running) return undefined;
    // Draws on the goods from the fourth onwards.
    const wide = bannerOf(shopper.shop, event.skus.slice(3), {
      title: 'Gratis Ongkir',
      width: 1080,
      height: 180,
    });
    return { ...NO_BANNERS, miniBanners: [...brandMinis(shopper, {}), { link: '', mobile: wide }] };
  },
};

export const pageBannerOf = (shopper: Shopper, type: PageBannerListType | null | undefined, key: string) =>
  (type && PAGES[type](shopper, key)) ?? NO_BANNERS;
