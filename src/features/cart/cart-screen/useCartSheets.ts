import { useCallback, useRef, useState } from 'react';
import { useDebounce } from '@/components/hooks/useDebounce';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/storeHandle';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { CartMirrorLine } from '@/state/cart/cart';
import { type NewSavedCart, SavedCartActions, SavedCartTypes } from '@/state/cart/savedCart';
import { isCanBuy, selectedLines, skuCodeOf } from '../cartRules';
import { readItemIds } from '../readItemIds';
import { useDeleteItemsFromCart } from '../useDeleteItemsFromCart';
import { quantitiesOf, useReadCart } from '../useReadCart';
import { useSavedCartChange } from '../useSavedCartChange';
import type { CartData } from './useCartData';
import type { CartEditing } from './useCartEditing';
import type { CartNotices } from './useCartNotices';

const SAVE_FAILURE_DELAY_MS = 500;

/** Without `line`, the delete sheet is about the selected lines. */
type Sheet = { kind: 'save' } | { kind: 'delete'; line?: CartMirrorLine };

/** Saving and deleting lines, each through its sheet. */
export function useCartSheets(
  { lines, split, isSignedIn }: CartData,
  { waitingFor, waitForChanges, stopWaiting }: CartEditing,
  notices: CartNotices,
) {
  const navigation = useAppNavigation();
  const [sheet, setSheet] = useState<Sheet>();
  const close = () => {
    stopWaiting();
    setSheet(undefined);
  };
  // By the time of a late answer, another sheet may be open.
  const closeThis = (done: Sheet | undefined) => setSheet((open) => (open === done ? undefined : open));
  const deleting = useRef<Sheet>(undefined);

  const readCart = useReadCart();
  const [changeSavedCarts] = useSavedCartChange();
  // Another cart screen may have sent it.
  const isSaving = useAppSelector(
    ({ savedCart }) => savedCart.requests[SavedCartTypes.POST_SAVED_CART_REQUEST]?.isRunning,
  );
  const [deleteItems, { isLoadingDeleteItemsCart }] = useDeleteItemsFromCart({
    onSuccess: () => {
      closeThis(deleting.current);
      notices.showSuccess(translate('cart.success_delete_cart'));
    },
    onError: notices.onError,
  });
  const showSaveFailure = useDebounce(
    (message?: string) => notices.alert.current?.showAlert(message, 'error'),
    SAVE_FAILURE_DELAY_MS,
  );

  function openForSelection(kind: Sheet['kind']) {
    if (isCanBuy(lines)) setSheet({ kind });
    else notices.alert.current?.showAlert(translate('cart.please_select'), 'error');
  }

  function pressSaveCart(title: string) {
    if (!isSignedIn) {
      close();
      navigation.navigate('LoginScreen', { quickLogin: true });
      return;
    }
    waitForChanges({ what: 'save', prepare: () => prepareSave(title) });
  }

  async function prepareSave(title: string) {
    // The shop's cart may hold more by now, which the customer has not chosen.
    const chosen = selectedLines(store.getState().cart.payload);
    const held = quantitiesOf((await readCart())?.data?.currentCart.items ?? []);
    const ids = await readItemIds(
      chosen.filter(({ IDItem }) => !IDItem).map(({ productSKU }) => productSKU.id),
    );
    const known = ids.data;
    if (!known) return () => ids.error && showSaveFailure(ids.error.message);

    // One line without an item id would have the whole cart refused.
    const items = chosen.flatMap(({ productSKU, IDItem = known[productSKU.id], quantity }) =>
      IDItem ? [{ item_id: IDItem, qty: held[productSKU.id] ?? quantity }] : [],
    );
    return () => save({ title, items }, chosen.length - items.length);
  }

  function save(cart: NewSavedCart, count: number) {
    if (cart.items.length === 0) return showSaveFailure(translate('cart.save_cart_none'));
    changeSavedCarts(SavedCartActions.postSavedCartRequest(cart), {
      onSuccess: () => {
        closeThis(sheet);
        const see = { name: translate('see'), onClick: () => navigation.push('SavedCartScreen') };
        notices.showSuccess(
          translate(count > 0 ? 'cart.save_cart_partly' : 'cart.save_cart_success', { count }),
          see,
        );
      },
      onError: showSaveFailure,
    });
  }

  function _deleteCart() {
    if (sheet?.kind !== 'delete') return;
    const chosen = sheet.line ? [sheet.line] : selectedLines(split?.available.map(({ data }) => data));
    const remove = () => {
      deleting.current = sheet;
      deleteItems(chosen.map(skuCodeOf));
    };
    waitForChanges({ what: 'delete', prepare: async () => remove });
  }

  return {
    open: sheet?.kind,
    isSaving: Boolean(isSaving) || waitingFor === 'save',
    isDeleting: isLoadingDeleteItemsCart || waitingFor === 'delete',
    close,
    pressModalSave: () => openForSelection('save'),
    pressModalDelete: () => openForSelection('delete'),
    onDeleteClick: useCallback((line: CartMirrorLine) => setSheet({ kind: 'delete', line }), []),
    pressSaveCart,
    _deleteCart,
  };
}
