/*
 * Holds the state and actions of the saved-cart page. The list is requested on mount and read from
 * the store, so the carts on show are whatever the slice holds. Opening a card navigates with its
 * data, while removal goes through a confirmation dialog before anything is dispatched. Results
 * are reported through the two dialog refs, which the screen has to attach.
 */
import { useRef } from 'react';
import type { AlertDialogHandle } from '@/components/dialogs/AlertDialog';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { SavedCartActions, SavedCartTypes } from '@/state/cart/savedCart';
import { useSavedCartChange } from '../useSavedCartChange';
import type { SavedCartCard } from './SavedCartItem2';

export function useSavedCartScreen() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { requests, payload } = useAppSelector((state) => state.savedCart);
  const listing = requests[SavedCartTypes.SAVED_CART_REQUEST];
  const [change] = useSavedCartChange();
  const alert = useRef<AlertDialogHandle>(null);
  const dialog = useRef<MessageDialogHandle>(null);

  const load = () => void dispatch(SavedCartActions.savedCartRequest(undefined));
  useOnMount(load);
  // The reload is handed over only if the last listing failed; otherwise there is nothing to run
  // on return.
  useOnReturn(listing?.error && load);

  // An absent or empty message falls back to the word "Error", so the alert has some text.
  const showError = (message: string | undefined) => alert.current?.showAlert(message || 'Error', 'error');
  // A failed refresh over carts already on show would otherwise go unnoticed. If another screen
  // has the focus, nothing is shown.
  useFlagFell(listing?.isRunning, () => {
    // Without carts, the page itself shows the message.
    if (listing?.error && payload.data.length > 0 && navigation.isFocused()) showError(listing.error.message);
  });
  const remove = (id: SavedCartCard['id']) =>
    change(SavedCartActions.deleteSavedCartRequest(id), {
      // No new listing is requested after a removal; the page follows the slice.
      onSuccess: () => {
        if (navigation.isFocused()) dialog.current?.showAlert({ message: translate('saved_cart.deleted') });
      },
      onError: showError,
    });

  const openDetail = useLatestCallback(({ id, saved_cart_name, saving_date, products }: SavedCartCard) =>
    navigation.navigate('DetailSavedCartScreen', {
      id,
      cartName: saved_cart_name,
      date: saving_date,
      products,
    }),
  );
  // Nothing is deleted yet. The id is taken from the pressed card and kept for the confirming
  // button, while the other button has a label and no handler.
  const askToRemove = useLatestCallback(({ id }: SavedCartCard) =>
    dialog.current?.showAlert({
      message: translate('modals.remove_saved_cart'),
      negativeButton: { name: translate('batal') },
      positiveButton: {
        name: translate('hapus'),
        onClick: () => remove(id),
      },
    }),
  );

  // The first-loading flag means a running request with no carts held, so a retry after a failed
  // first load raises it again. With two carts held, a refresh leaves it false and the list stays.
  return {
    carts: payload.data,
    isFirstLoading: Boolean(listing?.isRunning) && payload.data.length === 0,
    failure: listing?.error && { message: listing.error.message, onRetry: load },
    alert,
    dialog,
    load,
    openDetail,
    askToRemove,
    openCart: () => navigation.navigate('KERANJANG'),
  };
}
