import { useRef, useState } from 'react';
import type { AlertDialogHandle } from '@/components/dialogs/AlertDialog';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/i18n/translator';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { CartActionsOld } from '@/state/cart/cartOld';
import { SavedCartActions } from '@/state/cart/savedCart';
import { WatchListActions } from '@/state/watch-list/watchList';
import { useOpenProduct } from '../useOpenProduct';
import { useSavedCartChange } from '../useSavedCartChange';
import { useUpdateCartData } from '../useUpdateCartData';
import { AdaptorSavedCartToCart } from './AdaptorSavedCartToCart';

export function useDetailSavedCartScreen() {
  const dispatch = useAppDispatch();
  const updateCartData = useUpdateCartData();
  const navigation = useAppNavigation();
  const { id, cartName, date, products } = useRouteParams('DetailSavedCartScreen');
  const [name, setName] = useState(cartName);
  const [modal, setModal] = useState<'rename' | 'delete'>();
  const [change, isLoading] = useSavedCartChange();
  const watchList = useAppSelector((state) => state.watchList);
  const alert = useRef<AlertDialogHandle>(null);

  const announce: AlertDialogHandle['showAlert'] = (message, type) => {
    if (navigation.isFocused()) alert.current?.showAlert(message, type);
  };

  useFlagFell(watchList.isFetchingAddToList, () => {
    const { data, isFailure, error } = watchList;
    // The end of a session cuts the request short and empties the slice.
    if (data === null) return;
    if (!isFailure) return announce(translate('watch_list.added'), 'success');
    const hasAnswer = error?.code !== 0;
    announce(hasAnswer ? translate('detail_product.failed_add_to_watched_list') : error.message, 'error');
  });

  function _addItemsToCart() {
    if (products.length === 0) return;
    dispatch(CartActionsOld.addSavedCartToCart(products.map(AdaptorSavedCartToCart)));
    // Whoever adds a product wants to buy it, also one that was unticked earlier.
    updateCartData(products.map(({ sku }) => ({ skuId: sku, enabled: true, selected: true })));
    announce(translate('saved_cart.success_add_to_keranjang', { count: products.length }), 'success');
  }

  function _pressRename(title: string) {
    setModal(undefined);
    setName(title);
    change(SavedCartActions.renameSavedCartRequest({ id, title: { title } }), {
      onSuccess: () => announce(translate('saved_cart.rename_success'), 'success'),
      onError: (message) => {
        setName(name);
        announce(message, 'error');
      },
    });
  }

  function deleteCart() {
    setModal(undefined);
    change(SavedCartActions.deleteSavedCartRequest(id), {
      // It would take along whatever a link has opened above.
      onSuccess: () => navigation.isFocused() && navigation.goBack(),
      onError: (message) => announce(message, 'error'),
    });
  }

  const addToWatchlist = useLatestCallback((itemId: number) => {
    dispatch(WatchListActions.watchListAddRequest({ product_id: itemId }));
  });

  return {
    name,
    date,
    products,
    modal,
    isLoading,
    alert,
    setModal,
    openProduct: useOpenProduct(),
    addToWatchlist,
    deleteCart,
    _addItemsToCart,
    _pressRename,
  };
}
