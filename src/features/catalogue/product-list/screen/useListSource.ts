import { useRef, useState } from 'react';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useShortWait } from '@/components/hooks/useShortWait';
import { FeatureFlags } from '@/config/FeatureFlags';
import { ProductType } from '@/config/ProductType';
import { AnalyticsEvents } from '@/core/reporting/AnalyticsEvents';
import { LoginSelectors } from '@/core/session/login';
import { useAppSelector } from '@/core/store/hooks';
import { nextPageOf } from '@/core/view-model/connection';
import { useGetEvent } from '@/features/product/lists/useGetEvent';
import { useGetProductList } from '@/features/product/lists/useGetProductList';
import type { MainfilterFragment } from '@/graphql/generated/operations';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { isSameList } from '../context/listState';
import { isEventType } from '../context/listTypes';
import { useSearchData } from '../context/ProductListProvider';
import { bannerVariables, eventVariables, productListVariables } from './listRequests';
import { usePageBanners } from './usePageBanners';

const LONGEST_WAIT_FOR_BANNERS_MS = 4000;

interface Options {
  /** The stock locations to ask for, at the moment of a request. */
  stockToSend: () => string | null;
  onFacets: (facets: MainfilterFragment) => void;
  onError: (message: string) => void;
}

/** The pages of a product list or of an event, with the banners that go with the first one. */
export function useListSource({ stockToSend, onFacets, onError }: Options) {
  const { type = ProductType.DEFAULT, eventKey, searchValue } = useRouteParams('ProductListScreen2');
  const search = useSearchData();
  const lastRequestedPage = useRef(1);
  const [requested, setRequested] = useState<typeof search>(null);
  /** The search whose products may be shown; null before the first, and once a later one has failed. */
  const [answered, setAnswered] = useState<typeof search>(null);

  const fail = (_code: string, message: string): void => {
    // Without products, the page itself shows the message.
    if (!isBlank) onError(message);
  };
  const [getList, heldList, listRequest] = useGetProductList({
    onSuccess: ({ mainFilter }) => mainFilter && onFacets(mainFilter),
    onError: fail,
  });
  const [getEvent, heldEvent, eventRequest] = useGetEvent({ onError: fail });
  const [getBanner, banners, areBannersComing] = usePageBanners(!isEventType(type));

  const canAsk = search !== null && Object.values(ProductType).includes(type);
  const isFetching = listRequest.isFetching || eventRequest.isFetching;
  const error = listRequest.error ?? eventRequest.error;
  const held = heldList ?? heldEvent;
  // Banners that came after the products would push them away under the finger.
  const isHeldBack = useShortWait(held !== undefined && areBannersComing, LONGEST_WAIT_FOR_BANNERS_MS);
  const outcome = !held || (answered !== requested && (error || isHeldBack)) ? null : requested;
  if (answered !== outcome && !(held && isFetching)) setAnswered(outcome);
  // No products may stand under another sort or filter than their own, nor under another branch group's name.
  const isOutdated = !answered || !search || !isSameList(answered, search);
  const list = isOutdated ? undefined : heldList;
  const event = isOutdated ? undefined : heldEvent;
  const answer = list ?? event;
  const isBlank = !answer?.data.length && !event?.eventDetail;
  const hasNextPage = nextPageOf(answer?.meta) !== undefined && !error;
  // The list begins again by itself.
  useOnChange(useAppSelector(LoginSelectors.isSignedIn), () => {
    lastRequestedPage.current = 1;
  });

  function load(page: number) {
    if (!canAsk) return;
    lastRequestedPage.current = page;
    setRequested(search);
    const withBanner = page === 1 && FeatureFlags.plp_page_banner;

    if (isEventType(type)) {
      void getEvent(eventVariables(eventKey ?? '', search, page));
      if (withBanner) getBanner({ pageBannerListType: 'REGEVENT', path: eventKey });
      return;
    }
    AnalyticsEvents.searchProduct(searchValue);
    void getList(productListVariables(type, search, page, stockToSend()));
    const bannerRequest = withBanner && bannerVariables(search);
    if (bannerRequest) getBanner(bannerRequest);
  }

  function loadNextPage() {
    const page = (answer?.meta?.currentPage ?? 0) + 1;
    if (hasNextPage && !isFetching && page !== lastRequestedPage.current) load(page);
  }

  return {
    listProducts: list?.data,
    eventProducts: event?.data,
    eventDetail: event?.eventDetail,
    banners,
    canAsk,
    /** Only while there is nothing to show; a reload leaves the products in place. */
    isLoading: canAsk && (answer ? isBlank && isFetching : !error),
    /** Why there is nothing to show. */
    failure: isBlank ? error : undefined,
    /** Why the list ends before its last page. */
    pageFailure: isBlank ? undefined : error,
    isFetching,
    hasNextPage,
    loadFirstPage: () => load(1),
    loadNextPage,
    retryPage: () => load(lastRequestedPage.current),
  };
}
