/*
 * Gathers all that the product list screen draws and reacts to into one object: route params,
 * provider state, the list itself, card actions, scrolling, sharing and sheets. Messages from the
 * list and from sharing go out through the toast that the card actions hold. The filter and sort
 * sheets share one state value, so they cannot be open together, while the branch chooser and the
 * promo dialog are opened through refs. A filter press that comes too early is kept in a ref and
 * settled when loading ends.
 */
import { useRef, useState } from 'react';
import { useBaseScreen } from '@/components/hooks/useBaseScreen';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { ProductType } from '@/config/ProductType';
import type { BranchChooserSheetHandle } from '@/features/branch/BranchChooserSheet';
import type { EventDetail } from '@/features/product/lists/ProductListState';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import type { FilterData } from '../context/FilterData';
import {
  useAction,
  useFilterData,
  useSearchCategoryData,
  useSearchData,
} from '../context/ProductListProvider';
import type { SortOption } from '../context/sortOptions';
import { EventPhase, eventPhaseOf } from '../events/EventPhase';
import type { InfoPromoHandle } from '../events/ModalInfoPromo';
import { headerTextsOf, searchScreenParamsOf } from '../header/headerRules';
import { useShareList } from '../header/useShareList';
import type { Row } from './ProductGrid';
import { useCardActions } from './useCardActions';
import { useListScroll } from './useListScroll';
import { useProductList } from './useProductList';

export function useProductListScreen() {
  const navigation = useAppNavigation();
  const params = useRouteParams('ProductListScreen2');
  const { type = ProductType.DEFAULT } = params;
  const { isScreenReady, powerMode } = useBaseScreen('ProductListScreen2', { opensWithSkeleton: true });
  const search = useSearchData();
  const filter = useFilterData();
  const headerCategory = useSearchCategoryData();
  const { setFilterData, clearSearchValue } = useAction();

  const cards = useCardActions();
  // A message that comes while the toast is not mounted is dropped.
  const showMessage = (message: string) => cards.toast.current?.showAlert({ message });
  const list = useProductList(type, showMessage);
  const { eventDetail, facets } = list;
  const share = useShareList(eventDetail, showMessage);
  // An empty listProducts still counts as the list, so event products are looked at only when
  // listProducts is null or undefined.
  const scroll = useListScroll<Row>(
    Boolean((list.listProducts ?? list.eventProducts)?.length),
    list.isLoading,
  );

  const branchSheet = useRef<BranchChooserSheetHandle>(null);
  const infoPromo = useRef<InfoPromoHandle>(null);
  const [sheet, setSheet] = useState<'filter' | 'sort'>();
  // Fixed on the first render, so a later search does not move it. An empty plpCategoryPath falls
  // through to the search path, and null stands for neither.
  const [initialCategoryId] = useState(params.plpCategoryPath || (search?.path ?? null));
  const closeSheet = () => setSheet(undefined);

  /** The filter was pressed before its choices had come, and nothing else since. */
  const isFilterWanted = useRef(false);
  useFlagFell(list.isLoading, () => {
    // A failed load brought no choices to show, and a screen that has lost focus should not open a
    // sheet behind another one.
    if (isFilterWanted.current && !list.failure && navigation.isFocused()) setSheet('filter');
    // Cleared whatever the outcome, or a later reload would open the sheet without a press.
    isFilterWanted.current = false;
  });
  // The products may arrive between the tap and its delayed delivery.
  const openFilter = useLatestCallback(() => {
    // The choices on offer come with the products, and stock locations with those of their own branch group.
    const lacksChoices = list.failure && facets.filterCount === undefined;
    // After a failure without a filter count the press doubles as a retry. With a count still
    // known, the sheet can open despite the failure.
    if (lacksChoices) list.reload();
    // isLoading is the value of this render and does not reflect the reload just asked for, so
    // lacksChoices has to be tested as well.
    if (lacksChoices || list.isLoading) isFilterWanted.current = true;
    else setSheet('filter');
  });

  return {
    type,
    isScreenReady,
    placeholderCount: powerMode * 2,
    // An event that is not running explains itself in its header.
    hasEmptyState: !eventDetail || eventPhaseOf(eventDetail.schedule) === EventPhase.started,
    list,
    cards,
    scroll,
    branchSheet,
    infoPromo,
    sheet,
    showMessage,
    showInfoPromo: ({ description, termsAndCondition }: EventDetail) =>
      infoPromo.current?.showAlert(description, termsAndCondition),

    header: {
      ...headerTextsOf(params, search, eventDetail?.title),
      onPressSearch: () =>
        navigation.push(
          'SearchScreen',
          searchScreenParamsOf(params, search, headerCategory, eventDetail?.title),
        ),
      onPressClearSearch: clearSearchValue,
      onPressShare: share,
    },

    controls: {
      currentLocationName: list.groupId,
      // A waiting filter press is given up first, or the filter sheet would open on top of the
      // branch chooser once loading ends.
      onPressChangeLocation() {
        isFilterWanted.current = false;
        branchSheet.current?.show();
      },
      onPressOpenFilter: openFilter,
      // Here a waiting filter press would replace the open sort sheet, since both use the same
      // state.
      onPressSort() {
        isFilterWanted.current = false;
        setSheet('sort');
      },
    },

    sortSheet: {
      onClose: closeSheet,
      // The other filter values are carried over. Pressing without an option stores an undefined
      // sort.
      onPressSort: (option?: SortOption) => setFilterData({ ...filter, sort: option?.value }),
    },

    filterSheet: {
      initialFilterData: facets.initial,
      mainFilterData: facets.main,
      initialCategoryId,
      isBrandSearch: params.brandSearch ?? false,
      onClose: closeSheet,
      // The filter sheet has already run its own apply by now, so what is left is to confirm the
      // stocks and close.
      onApplyFilter(applied: FilterData) {
        list.confirmStocks(applied);
        closeSheet();
      },
    },
  };
}
