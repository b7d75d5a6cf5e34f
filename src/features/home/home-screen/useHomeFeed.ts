import { useLayoutEffect, useMemo, useState } from 'react';
import { useOnChange } from '@/components/hooks/useOnChange';
import { afterPaint } from '@/components/utils/afterPaint';
import { TOP_SECTIONS, useGetHomeData } from '../homeData';
import { useHomeLoading } from '../useHomeLoading';
import { type HomeEntry, recommendationEntries, sectionEntries } from './homeEntries';
import { useRecommendations } from './useRecommendations';

/** The other sections follow once these are on the screen. */
const DRAWN_FIRST = new Set<HomeEntry['name']>([
  'EmailVerification',
  'ComponentBanner',
  'SmallBanner',
  'Announcement',
  'TorvakValue',
]);

/**
 * True after the first frame, or after the banners' frame when their answer is already here. `useAfterPaint` will
 * not do: it changes in a transition, and FlashList throws when one that brings new rows is interrupted.
 */
function useIsTopPainted(banners: unknown): boolean {
  const [isPainted, setPainted] = useState(false);
  useLayoutEffect(() => (isPainted ? undefined : afterPaint(() => setPainted(true))), [isPainted, banners]);
  return isPainted;
}

/** Each section has a request of its own, so a slow or failed one never holds up the others. */
export function useHomeFeed() {
  const [getAnnouncement, announcement] = useGetHomeData();
  const [getBanner, banner] = useGetHomeData();
  const [getLongBanner, longBanner] = useGetHomeData();
  const [getCategories, categoryPopular] = useGetHomeData();
  const [getValues, torvakValue] = useGetHomeData();
  const [getVideos, videoShopping] = useGetHomeData();
  const [getMostSearched, mostSearch] = useGetHomeData();
  const [getParade, parade] = useGetHomeData();
  const { products, isLoading, reload: reloadProducts, loadMore } = useRecommendations();

  const requests = [
    ['ANNOUNCEMENT', getAnnouncement],
    ['BANNER', getBanner],
    ['LONG_BANNER', getLongBanner],
    ['CATEGORY_POPULAR', getCategories],
    ['TORVAK_VALUE', getValues],
    ['VIDEO_SHOPPING', getVideos],
    ['MOST_SEARCH', getMostSearched],
    ['PARADE', getParade],
  ] as const;

  function load(part: 'top' | 'rest' | 'all') {
    if (part !== 'top') reloadProducts();
    for (const [homeDataTypes, request] of requests) {
      const place = TOP_SECTIONS.includes(homeDataTypes) ? 'top' : 'rest';
      if (part === 'all' || part === place) request({ homeDataTypes });
    }
  }
  const reload = () => load('all');
  const isPainted = useIsTopPainted(banner.data);
  useHomeLoading(reload, () => load('top'));
  useOnChange(isPainted, () => load('rest'));

  const sections = useMemo(
    () =>
      sectionEntries({
        announcement,
        banner,
        longBanner,
        categoryPopular,
        torvakValue,
        videoShopping,
        mostSearch,
        parade,
      }),
    [announcement, banner, longBanner, categoryPopular, torvakValue, videoShopping, mostSearch, parade],
  );
  const rows = useMemo(() => recommendationEntries({ products, isLoading }), [products, isLoading]);
  const entries = useMemo(
    () => (isPainted ? [...sections, ...rows] : sections.filter(({ name }) => DRAWN_FIRST.has(name))),
    [sections, rows, isPainted],
  );

  // A failed section goes unmentioned, unless the page would be left blank.
  const isBlank = isPainted && entries.every(({ name }) => name === 'EmailVerification');
  const failure = isBlank ? banner.error : undefined;

  return { entries, failure, reload, loadMore };
}
