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
  | { name: 'Parade'; data: HomeParade }
  | { name: 'Banner'; data: LongBanner }
  | VideoEntry
  | { name: 'MostSearched'; data: readonly SearchTerm[] }
  | { name: 'RecomendedForYou-Item'; data: readonly ProductUi[]; key: string };

/** For each field of the answer, the state of the request that fills it. */
export type HomeSources = Record<Exclude<keyof HomeData, '__typename'>, ViewModelState<Partial<HomeData>>>;

interface Recommendations {
  products: readonly ProductUi[];
  isLoading: boolean;
}

export function sectionEntries(sources: HomeSources): HomeEntry[] {
  const field = <Name extends keyof HomeSources>(name: Name) => sources[name].data?.[name];
  const banner = field('banner');
  const announcement = field('announcement');
  const values = field('torvakValue');
  // Deals differ by region, so those of an earlier answer never stand in for the new ones.
  const parade = sources.parade.loading || sources.parade.error ? undefined : field('parade');
  const longBanner = field('longBanner');
  const categories = field('categoryPopular');
  const terms = field('mostSearch');

  const entries: HomeEntry[] = [{ name: 'EmailVerification' }];
  const isBannerLoading = sources.banner.loading !== false;
  if (banner?.slide.length || isBannerLoading) entries.push({ name: 'ComponentBanner', data: banner?.slide });
  if (banner || isBannerLoading) entries.push({ name: 'SmallBanner', data: banner?.side });
  if (announcement?.length) entries.push({ name: 'Announcement', data: announcement });
  if (values?.length) entries.push({ name: 'TorvakValue', data: values });
  if (parade) entries.push({ name: 'Parade', data: parade });
  if (longBanner) entries.push({ name: 'Banner', data: longBanner });
  if (categories?.length) entries.push({ name: 'PopularCategories', data: categories });
  entries.push(...videoEntry(field('videoShopping'), sources.videoShopping.loading !== false));
  if (terms?.length) entries.push({ name: 'MostSearched', data: terms });
  return entries;
}

/** Two products to a row, so that the list can reuse rows of one shape. */
export function recommendationEntries({ products, isLoading }: Recommendations): HomeEntry[] {
  if (products.length === 0) return isLoading ? [{ name: 'JustArrived' }] : [];
  return [
    { name: 'RecomendedForYou-Header' },
    ...Chunk(products, 2).map(
      (pair): HomeEntry => ({ name: 'RecomendedForYou-Item', data: pair, key: pair[0]?.id ?? '' }),
    ),
  ];
}
