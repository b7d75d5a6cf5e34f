/*
 * Holds the state and the actions behind the watchlist screen. Page 1 is loaded on mount and again
 * when the branch changes; `loadMore` asks for the pages after it. Removal takes two steps:
 * `_onPressDelete` stores an entry, which opens the sheet, and `remove` then sends the request.
 * Messages go through refs that the screen must mount, since the optional calls do nothing on an
 * empty ref.
 */
import { useCallback, useRef, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useOnMount } from '@/components/hooks/useOnMount';
import { usePullToRefresh } from '@/components/lists/usePullToRefresh';
import { useBranchContext } from '@/core/branch/AppProvider';
import { nextPageOf } from '@/core/view-model/connection';
import { useGetWatchlist, type WatchlistEntry } from '@/features/product/lists/useGetWatchlist';
import type { ProductListEntry } from '@/features/product/model/ProductUi';
import { MAX_WATCHED, useRemoveToWatchlistSKU } from '@/features/product/useWatchlistSku';
import type { StockSheetsHandle } from '@/features/stock/StockSheets';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useAddToCart } from '../useAddToCart';
import { useOpenProduct } from '../useOpenProduct';

const PAGE_SIZE = 10;

export function useWatchlistScreen() {
  const navigation = useAppNavigation();
  const { selectedBranch } = useBranchContext();
  const dialog = useRef<MessageDialogHandle>(null);
  const toast = useRef<AlertMessageHandle>(null);
  const stockSheets = useRef<StockSheetsHandle>(null);
  const [entryToRemove, setEntryToRemove] = useState<Pick<WatchlistEntry, 'id' | 'group'>>();

  const showMessage = (message: string) => dialog.current?.showAlert({ message });
  // Used for actions the customer has just started. It does not check the focus, unlike
  // `showHere`.
  const onError = (_code: string, message: string) => showMessage(message);
  /** A dialog would lie over whatever the customer has gone on to. */
  const showHere = (message: string) => {
    if (navigation.isFocused()) showMessage(message);
  };

  // The text of a failed first load. It is handed out only while the list has no `meta` and
  // nothing is being fetched, so an old text can stay here unseen.
  const [failure, setFailure] = useState<string>();
  const [getWatchlist, list, { isFetching }] = useGetWatchlist({
    // Without a first page, the message stands in its place.
    onError: (_code, message): void => (list?.meta !== undefined ? showHere(message) : setFailure(message)),
  });
  const _load = (page = 1) => void getWatchlist({ page, limit: PAGE_SIZE });
  // Takes no argument on purpose: `useOnChange` hands its callback the new value, and given
  // `_load` directly, the branch would end up as the page number.
  const reload = () => _load();
  useOnMount(reload);
  useOnChange(selectedBranch, reload);

  // The end of the list can be reported several times while a page is under way; the `isFetching`
  // check keeps that from asking for the same page twice. No next page ends the paging.
  function loadMore() {
    const page = nextPageOf(list?.meta);
    if (page && !isFetching) _load(page);
  }

  // Speaks up when the count changes to something other than zero; an undefined count stays silent
  // too.
  useOnChange(list?.deletedCount, (count) => {
    if (count) showHere(translate('watch_list.error_item_inactive', { count }));
  });

  const [addToCart] = useAddToCart({
    onSuccess: () => {
      // The dialog's button pushes the cart screen, so it is not offered once the customer has
      // moved on.
      if (!navigation.isFocused()) return;
      dialog.current?.showAlert({
        message: translate('detail_product.success_add_to_cart'),
        positiveButton: { name: translate('ok'), onClick: () => navigation.push('SecondaryCartScreen') },
      });
    },
    onError,
  });

  const [remove, { isLoadingRemoveWatchlistSKU }] = useRemoveToWatchlistSKU({
    onSuccess: (_isWatched, skuId) => {
      // Closes the sheet only if it still belongs to the removed SKU. If the customer cancels A
      // while its request runs and opens B, the success of A leaves B's sheet open.
      setEntryToRemove((open) => (open?.id === skuId ? undefined : open));
      showHere(translate('watch_list.deleted'));
    },
    onError,
  });

  // `meta` marks whether a first page has arrived. No list at all gives neither entries nor
  // failure, so the skeleton stays; a list without `meta` gives the failure once fetching ends. A
  // total of 3 puts 3 before the slash in the title, and a missing total puts 0.
  return {
    title: list?.meta ? `Watchlist (${list.meta.total ?? 0}/${MAX_WATCHED})` : 'Watchlist',
    entries: list?.meta !== undefined ? list.data : undefined,
    failure:
      list && list.meta === undefined && !isFetching ? { message: failure, onRetry: reload } : undefined,
    pull: usePullToRefresh(isFetching, reload),
    entryToRemove,
    isRemoving: isLoadingRemoveWatchlistSKU,
    dialog,
    toast,
    stockSheets,
    showStock: useCallback(
      ({ id, group, imageUrl }: ProductListEntry) =>
        stockSheets.current?.showStockInfo(id, { id, product: group, images: [{ medium: imageUrl }] }),
      [],
    ),
    loadMore,
    remove,
    cancelRemoval: () => setEntryToRemove(undefined),
    _onPressProduct: useOpenProduct(),
    _onPressMoveToCart: useCallback(
      (id: string) => addToCart({ productSKU: { id }, quantity: 1 }, 'buy'),
      [addToCart],
    ),
    _onPressDelete: setEntryToRemove,
    _onPressGotoHome: () => navigation.navigate('TabBarScreen'),
  };
}
