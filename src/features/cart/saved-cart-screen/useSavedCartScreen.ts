import { useRef } from 'react';
import type { AlertDialogHandle } from '@/components/dialogs/AlertDialog';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useOnMount } from '@/components/hooks/useOnMount';
import { checkIsUserLogin } from '@/core/session/loginChecks';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { SavedCartActions } from '@/state/cart/savedCart';
import type { SavedCartCard } from './SavedCartItem2';

export function useSavedCartScreen() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { isFetching, isFailure, error, payload } = useAppSelector((state) => state.savedCart);
  const isSignedIn = useAppSelector((state) => Boolean(checkIsUserLogin(state.login)));
  const alert = useRef<AlertDialogHandle>(null);
  const dialog = useRef<MessageDialogHandle>(null);

  const load = () => void dispatch(SavedCartActions.savedCartRequest(undefined));
  useOnMount(load);

  useOnChange(payload.data.length, (count, before) => {
    // The end of a session empties the list too.
    if (count < before && isSignedIn && navigation.isFocused()) {
      dialog.current?.showAlert({ message: translate('saved_cart.deleted') });
    }
  });
  useFlagFell(isFetching, () => {
    // Without carts, the page itself shows the message.
    if (isFailure && payload.data.length > 0 && navigation.isFocused())
      alert.current?.showAlert(error?.message || 'Error', 'error');
  });

  const openDetail = useLatestCallback(({ id, saved_cart_name, saving_date, products }: SavedCartCard) =>
    navigation.navigate('DetailSavedCartScreen', {
      id,
      cartName: saved_cart_name,
      date: saving_date,
      products,
    }),
  );
  const askToRemove = useLatestCallback(({ id }: SavedCartCard) =>
    dialog.current?.showAlert({
      message: translate('modals.remove_saved_cart'),
      negativeButton: { name: translate('batal') },
      positiveButton: {
        name: translate('hapus'),
        onClick: () => dispatch(SavedCartActions.deleteSavedCartRequest(id)),
      },
    }),
  );

  return {
    carts: payload.data,
    isFirstLoading: Boolean(isFetching) && payload.data.length === 0,
    failure: isFailure ? { message: error?.message, onRetry: load } : undefined,
    alert,
    dialog,
    load,
    openDetail,
    askToRemove,
    openCart: () => navigation.navigate('KERANJANG'),
  };
}
