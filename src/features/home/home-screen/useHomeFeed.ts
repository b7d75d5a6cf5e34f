import { useMemo } from 'react';
import { useGetHomeData } from '../homeData';
import { useHomeLoading } from '../useHomeLoading';
import { recommendationEntries, sectionEntries } from './homeEntries';
import { useRecommendations } from './useRecommendations';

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

  function reload() {
    reloadProducts();
    getAnnouncement({ homeDataTypes: 'ANNOUNCEMENT' });
    getBanner({ homeDataTypes: 'BANNER' });
    getLongBanner({ homeDataTypes: 'LONG_BANNER' });
    getCategories({ homeDataTypes: 'CATEGORY_POPULAR' });
    getValues({ homeDataTypes: 'TORVAK_VALUE' });
    getVideos({ homeDataTypes: 'VIDEO_SHOPPING' });
    getMostSearched({ homeDataTypes: 'MOST_SEARCH' });
    getParade({ homeDataTypes: 'PARADE' });
  }
  useHomeLoading(reload);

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
  const entries = useMemo(() => [...sections, ...rows], [sections, rows]);

  // A failed section goes unmentioned, unless the page would be left blank.
  const isBlank = entries.every(({ name }) => name === 'EmailVerification');
  const failure = isBlank ? banner.error : undefined;

  return { entries, failure, reload, loadMore };
}
