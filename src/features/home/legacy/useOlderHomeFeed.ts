/*
 * Collects the older home's sections from store slices and request hooks and lays them out as one
 * ordered list of entries. `reload` asks for all of them, and `loadBanners` is the part that a
 * change of login also needs. `useSectionSlices` watches four of the slices together and decides
 * when a failure is shown, when a return should load again and when the page counts as timed out.
 * Answers come back through the store or the hooks, and `entries` is rebuilt from them at each
 * render.
 */
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useOnChange } from '@/components/hooks/useOnChange';
import { CognitoSignInSelectors } from '@/core/session/cognitoSignIn';
import { checkIsUserLogin } from '@/core/session/loginChecks';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import type { ProductUi } from '@/features/product/model/ProductUi';
import { useAllVideoShopping } from '@/features/video/useAllVideoShopping';
import { BrandsActions } from '@/state/catalogue/brands';
import { type Announcement, AnnouncementActions } from '@/state/home/announcement';
import { ByBrandsHomeActions, type ShopByBrand } from '@/state/home/byBrands';
import { type ExtensionBanner, ExtensionHomeActions } from '@/state/home/extension';
import { ParadeHomeActions } from '@/state/home/parade';
import { TodaysDealActions } from '@/state/home/todaysDeal';
import { MIN_VIDEOS, type VideoEntry, videoEntry } from '../sections/videoEntry';
import { useHomeLoading } from '../useHomeLoading';
import { isTimeOut } from './timeOut';
import { type SliderBanner, useGetHomeSliderBanner } from './useGetHomeSliderBanner';
import { type OlderParade, useOlderParade } from './useOlderParade';
import { type ProductRow, useComingSoonRow, useJustArrivedRow, useWhatsNewRow } from './useOlderProductRows';

type RowName = 'TodaysDeal' | 'JustArrived' | 'WhatsNew' | 'ComingSoon';

/** An entry without its optional data stands for a section that is still loading. */
export type OlderEntry =
  | { name: 'EmailVerification' | 'Banner' | 'FindStore'; data?: undefined }
  | { name: 'ComponentBanner'; data?: readonly SliderBanner[] }
  | { name: 'ExtensionBanner'; data: readonly ExtensionBanner[] }
  | { name: 'Announcement'; data: readonly Announcement[] }
  | { name: 'Parade'; data?: OlderParade }
  | { name: 'ShopByBrand'; data?: ShopByBrand }
  | { name: RowName; data?: readonly ProductUi[] }
  | VideoEntry;

/**
 * Gives a list of one or none, ready to be spread into `entries`. Only truthiness counts, so an
 * empty array lists the entry while a length of 0 does not.
 */
const when = (isListed: unknown, entry: OlderEntry) => (isListed ? [entry] : []);

/**
 * Products give a filled row, even during a reload. Without products, a running request gives an
 * entry without data, which is drawn as a placeholder, and a finished one gives no row.
 */
const rowEntry = (name: RowName, { products, isLoading }: Omit<ProductRow, 'reload'>) =>
  products?.length ? [{ name, data: products }] : when(isLoading, { name });

/** The four REST sections, whose failures are reported together. */
function useSectionSlices(showError: (message: string | undefined) => void) {
  const extension = useAppSelector((state) => state.extension);
  const parade = useAppSelector((state) => state.parade);
  const byBrands = useAppSelector((state) => state.byBrands);
  const todaysDeal = useAppSelector((state) => state.todaysDeal);
  const isSessionGone = useAppSelector(CognitoSignInSelectors.isSessionGone);
  const slices = [extension, parade, byBrands, todaysDeal];

  // The flag stays true while at least one slice is fetching, so it falls only after the last has
  // ended and one message can stand for all four.
  useFlagFell(
    slices.some(({ isFetching }) => isFetching),
    () => {
      // `byBrands` holds a single object and the others hold lists, hence the two kinds of test.
      const showsEarlierAnswer =
        byBrands.payload.data ||
        [extension, parade, todaysDeal].some(({ payload }) => payload.data.length > 0);
      // One success among the four is enough to keep this quiet, and so is a lost session. The
      // message shown is that of `extension`.
      if (showsEarlierAnswer && !isSessionGone && slices.every(({ isFailure }) => isFailure))
        showError(extension.error?.message);
    },
  );
  // A single failed slice is a gap, whereas a time-out needs all four: three failures with code 0
  // and one success give `hasGap` true and `hasTimedOut` false.
  const hasGap = slices.some(({ isFailure, isFetching }) => isFailure && !isFetching);
  return { extension, byBrands, hasGap, hasTimedOut: isTimeOut(slices) };
}

export function useOlderHomeFeed(showError: (message: string | undefined) => void) {
  const dispatch = useAppDispatch();
  const token = useAppSelector((state) => checkIsUserLogin(state.login));
  const announcements = useAppSelector((state) => state.announcement.payload);
  const { extension, byBrands, hasGap, hasTimedOut } = useSectionSlices(showError);
  const [getSlides, slides] = useGetHomeSliderBanner({
    // An error without a message is not shown.
    onError: ({ message }) => message && showError(message),
  });
  const [getVideos, videos] = useAllVideoShopping();
  const limitedDeals = useOlderParade('parade');
  const todaysDeal = useOlderParade('todaysDeal');
  const justArrived = useJustArrivedRow();
  const whatsNew = useWhatsNewRow();
  const comingSoon = useComingSoonRow();

  function loadBanners() {
    getSlides();
    dispatch(ExtensionHomeActions.extensionHomeRequest());
    dispatch(ByBrandsHomeActions.byBrandsHomeRequest());
  }
  function reload() {
    loadBanners();
    dispatch(AnnouncementActions.announcementRequest());
    dispatch(BrandsActions.brandsRequest({ limit: 8, page: 1 }));
    getVideos({ limit: MIN_VIDEOS });
    for (const source of [justArrived, whatsNew, comingSoon, limitedDeals, todaysDeal]) source.reload();
  }
  useHomeLoading(reload);
  // A return to the screen loads again only while a slice has failed; otherwise there is nothing
  // to run.
  useOnReturn(hasGap ? reload : undefined);
  useOnChange(token, (_token, before) => {
    // The slices have started anew with the sign-in.
    if (!before) return reload();
    // With an earlier login in place, only the banners, the brands by section and the two deal
    // slices are asked for here. Announcements, videos and the three product rows are left alone.
    loadBanners();
    dispatch(ParadeHomeActions.paradeHomeRequest());
    dispatch(TodaysDealActions.todaysDealRequest());
  });

  // An answer with an empty brand list is treated like no answer, so the section goes away once
  // fetching ends instead of showing a title without logos.
  const brands = byBrands.payload.data?.brand.length ? byBrands.payload.data : undefined;
  // The order here is the order of the rows. Slides are listed when there is data, even an empty
  // list, or when there is no error yet; an error without data drops them. `ExtensionBanner` is
  // listed in any case and its view draws nothing for an empty list. The deals and the brands use
  // `??` in the same way: what has arrived keeps its place during a reload, and only without it
  // does the loading flag decide.
  const entries: OlderEntry[] = [
    ...when(slides.data ?? !slides.error, { name: 'ComponentBanner', data: slides.data }),
    { name: 'ExtensionBanner', data: extension.payload.data },
    ...when(announcements.length, { name: 'Announcement', data: announcements }),
    { name: 'EmailVerification' },
    ...when(limitedDeals.parade ?? limitedDeals.isLoading, { name: 'Parade', data: limitedDeals.parade }),
    { name: 'Banner' },
    ...videoEntry(videos.data, videos.loading === true),
    ...rowEntry('TodaysDeal', { products: todaysDeal.parade?.products, isLoading: todaysDeal.isLoading }),
    ...rowEntry('JustArrived', justArrived),
    ...rowEntry('WhatsNew', whatsNew),
    ...when(brands ?? byBrands.isFetching, { name: 'ShopByBrand', data: brands }),
    ...rowEntry('ComingSoon', comingSoon),
    { name: 'FindStore' },
  ];

  return { entries, reload, hasTimedOut };
}
