/*
 * Builds the rows of the home list from the answers of its requests. A section is listed with its
 * data, or left out when there is nothing to show; some are also listed without data while their
 * request is on its way. The recommendations are built apart, from their own products.
 */
import { Chunk } from '@/components/utils/Chunk';
import type { ViewModelState } from '@/core/view-model/ViewModel';
import type { ProductUi } from '@/features/product/model/ProductUi';
import type {
  HomeAnnouncement,
  HomeData,
  HomeLink,
  HomeParade,
  LongBanner,
  SearchTerm,
  SideBanner,
} from '../homeData';
import { type VideoEntry, videoEntry } from '../sections/videoEntry';

/** An entry without its optional data stands for a section that is still loading. */
export type HomeEntry =
  | { name: 'EmailVerification' | 'JustArrived' | 'RecomendedForYou-Header'; data?: undefined }
  | { name: 'ComponentBanner'; data?: readonly HomeLink[] }
  | { name: 'SmallBanner'; data?: readonly SideBanner[] }
  | { name: 'Announcement'; data: readonly HomeAnnouncement[] }
  | { name: 'TorvakValue' | 'PopularCategories'; data: readonly HomeLink[] }
  | { name: 'Parade'; data?: HomeParade }
  | { name: 'Banner'; data: LongBanner }
  | VideoEntry
  | { name: 'MostSearched'; data: readonly SearchTerm[] }
  | { name: 'RecomendedForYou-Item'; data: readonly ProductUi[]; key: string };

/** For each field of the answer, the state of the request that fills it. */
export type HomeSources = Record<Exclude<keyof HomeData, '__typename'>, ViewModelState<Partial<HomeData>>>;

/** Neither here nor failed. A reload keeps the last answer, so it does not count. */
export const isOnItsWay = ({ loading, data }: ViewModelState<unknown, unknown>) => loading !== false && !data;

interface Recommendations {
  products: readonly ProductUi[];
  isLoading: boolean;
}

/**
 * Returns an array so that it can be spread or used whole; a length of 0 as the condition gives an
 * empty one.
 */
const when = (isListed: unknown, entry: HomeEntry) => (isListed ? [entry] : []);

type Section = readonly [source: ViewModelState<unknown>, entries: HomeEntry[]];

/** From the top of the page down. */
export function sectionEntries(sources: HomeSources): Section[] {
  // Reads a field only from the request that fills it, and turns a null into undefined so that it
  // fits the entries' optional data.
  const field = <Name extends keyof HomeSources>(name: Name) => sources[name].data?.[name] ?? undefined;
  const banner = field('banner');
  const announcement = field('announcement') ?? [];
  const values = field('torvakValue') ?? [];
  const parade = field('parade');
  const longBanner = field('longBanner');
  const categories = field('categoryPopular') ?? [];
  const terms = field('mostSearch') ?? [];

  // While the first answer is awaited, both banner rows are listed without data. An answer with no
  // slides keeps only SmallBanner, and a failure without data drops both.
  const isBannerComing = isOnItsWay(sources.banner);
  // EmailVerification is listed whatever the state of the banner request; whether it shows is
  // decided when the row is drawn.
  return [
    [
      sources.banner,
      [
        { name: 'EmailVerification' },
        ...when(banner?.slide.length || isBannerComing, { name: 'ComponentBanner', data: banner?.slide }),
        ...when(banner || isBannerComing, { name: 'SmallBanner', data: banner?.side }),
      ],
    ],
    [sources.announcement, when(announcement.length, { name: 'Announcement', data: announcement })],
    [sources.torvakValue, when(values.length, { name: 'TorvakValue', data: values })],
    [sources.parade, when(parade || isOnItsWay(sources.parade), { name: 'Parade', data: parade })],
    [sources.longBanner, longBanner ? [{ name: 'Banner', data: longBanner }] : []],
    [sources.categoryPopular, when(categories.length, { name: 'PopularCategories', data: categories })],
    [sources.videoShopping, videoEntry(field('videoShopping'), isOnItsWay(sources.videoShopping))],
    [sources.mostSearch, when(terms.length, { name: 'MostSearched', data: terms })],
  ];
}

/** Two products to a row, so that the list can reuse rows of one shape. */
export function recommendationEntries({ products, isLoading }: Recommendations): HomeEntry[] {
  // Once there are products, isLoading no longer matters, so loading more does not bring the
  // placeholder back.
  if (products.length === 0) return isLoading ? [{ name: 'JustArrived' }] : [];
  // Products a, b and c give the header, then a row of a and b keyed a, then a row of c keyed c.
  // The key sets apart rows that share one name.
  return [
    { name: 'RecomendedForYou-Header' },
    ...Chunk(products, 2).map(
      (pair): HomeEntry => ({ name: 'RecomendedForYou-Item', data: pair, key: pair[0]?.id ?? '' }),
    ),
  ];
}
