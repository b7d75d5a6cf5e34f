import { useLayoutEffect, useMemo, useState } from 'react';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useOnChange } from '@/components/hooks/useOnChange';
import { afterPaint } from '@/components/utils/afterPaint';
import { type HomeData, TOP_SECTIONS, useGetHomeData } from '../homeData';
import { useHomeLoading } from '../useHomeLoading';
import { type HomeEntry, recommendationEntries, sectionEntries } from './homeEntries';
import { useRecommendations } from './useRecommendations';
import { useTurn } from './useTurn';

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

const RECOMMENDATIONS_LOADING = recommendationEntries({ products: [], isLoading: true });

/** The flash sale differs by region and by member, so that of another never stands in for the customer's own. */
function useParade() {
  const [request, answer] = useGetHomeData();
  const [outdated, setOutdated] = useState<HomeData>();
  const own = useMemo(
    () => (answer.data === outdated ? { ...answer, data: undefined } : answer),
    [answer, outdated],
  );
  return [request, own, () => setOutdated(answer.data)] as const;
}

/** Each section has a request of its own, so a failed one never holds up the others. */
export function useHomeFeed() {
  const [getAnnouncement, announcement] = useGetHomeData({ isPublic: true });
  const [getBanner, banner] = useGetHomeData({ isPublic: true });
  const [getLongBanner, longBanner] = useGetHomeData({ isPublic: true });
  const [getCategories, categoryPopular] = useGetHomeData({ isPublic: true });
  const [getValues, torvakValue] = useGetHomeData({ isPublic: true });
  const [getVideos, videoShopping] = useGetHomeData({ isPublic: true });
  const [getMostSearched, mostSearch] = useGetHomeData({ isPublic: true });
  const [getParade, parade, dropParade] = useParade();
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
  function startAnew() {
    dropParade();
    reload();
  }
  useHomeLoading(startAnew, () => load('top'));
  useOnChange(isPainted, () => load('rest'));

  const parts = useMemo(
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
  const [turn, startOver] = useTurn(parts.map(([source]) => source));
  const rows = useMemo(() => recommendationEntries({ products, isLoading }), [products, isLoading]);
  const isFilled = turn === parts.length;
  const entries = useMemo(() => {
    const sections = parts.slice(0, turn + 1).flatMap(([, section]) => section);
    if (!isPainted) return sections.filter(({ name }) => DRAWN_FIRST.has(name));
    return [...sections, ...(isFilled ? rows : RECOMMENDATIONS_LOADING)];
  }, [parts, rows, turn, isFilled, isPainted]);

  // A failed section goes unmentioned, unless the page would be left blank.
  const isBlank = isPainted && entries.every(({ name }) => name === 'EmailVerification');
  const failure = isBlank ? banner.error : undefined;
  useFlagFell(isBlank, startOver);

  return { entries, failure, reload, loadMore: isFilled ? loadMore : undefined };
}
