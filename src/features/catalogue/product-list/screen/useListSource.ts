import { useRef, useState } from 'react';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useOnChange } from '@/components/hooks/useOnChange';
import { FeatureFlags } from '@/config/FeatureFlags';
import { ProductType } from '@/config/ProductType';
import { AnalyticsEvents } from '@/core/reporting/AnalyticsEvents';
import { LoginSelectors } from '@/core/session/login';
import { useAppSelector } from '@/core/store/hooks';
import { nextPageOf } from '@/core/view-model/connection';
import { useGetEvent } from '@/features/product/lists/useGetEvent';
import { useGetPageBanner } from '@/features/product/lists/useGetPageBanner';
import { useGetProductList } from '@/features/product/lists/useGetProductList';
import type { MainfilterFragment } from '@/graphql/generated/operations';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { isEventType } from '../context/listTypes';
import { useSearchData } from '../context/ProductListProvider';
import { bannerVariables, eventVariables, productListVariables } from './listRequests';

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
  const requestedBranch = useRef(search?.branch);
  const [answeredBranch, setAnsweredBranch] = useState(search?.branch);

  const fail = (_code: string, message: string): void => {
    // Without products, the page itself shows the message.
    if (!isBlank) onError(message);
  };
  const [getList, heldList, listRequest] = useGetProductList({
    onSuccess: ({ mainFilter }) => mainFilter && onFacets(mainFilter),
    onError: fail,
  });
  const [getEvent, heldEvent, eventRequest] = useGetEvent({ onError: fail });
  const [getBanner, banner] = useGetPageBanner();

  const canAsk = search !== null && Object.values(ProductType).includes(type);
  // Another branch group's stock must not stand under this one's name.
  const isOutdated = answeredBranch !== undefined && answeredBranch !== search?.branch;
  const list = isOutdated ? undefined : heldList;
  const event = isOutdated ? undefined : heldEvent;
  const answer = list ?? event;
  const isBlank = !answer?.data.length && !event?.eventDetail;
  const error = listRequest.error ?? eventRequest.error;
  const isFetching = listRequest.isFetching || eventRequest.isFetching;
  // After a failure the products held may be another search's, which the next page must not extend.
  const hasNextPage = nextPageOf(answer?.meta) !== undefined && !error;
  useFlagFell(isFetching, () => error || setAnsweredBranch(requestedBranch.current));
  // The list begins again by itself.
  useOnChange(useAppSelector(LoginSelectors.isSignedIn), () => {
    lastRequestedPage.current = 1;
  });

  function load(page: number) {
    if (!canAsk) return;
    lastRequestedPage.current = page;
    requestedBranch.current = search.branch;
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
    banner: banner.data,
    canAsk,
    /** Only while there is nothing to show; a reload leaves the products in place. */
    isLoading: canAsk && (answer ? isBlank && isFetching : !error),
    /** Why there is nothing to show. */
    failure: isBlank ? error : undefined,
    isFetching,
    hasNextPage,
    loadFirstPage: () => load(1),
    loadNextPage,
  };
}
