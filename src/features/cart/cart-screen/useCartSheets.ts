import { useCallback, useState } from 'react';
import { useDebounce } from '@/components/hooks/useDebounce';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { CartMirrorLine } from '@/state/cart/cart';
import { SavedCartActions } from '@/state/cart/savedCart';
import { isCanBuy, selectedLines, skuCodeOf } from '../cartRules';
import { useDeleteItemsFromCart } from '../useDeleteItemsFromCart';
import { useSavedCartChange } from '../useSavedCartChange';
import type { CartData } from './useCartData';
import type { CartNotices } from './useCartNotices';

const SAVE_FAILURE_DELAY_MS = 500;

/** Without `line`, the delete sheet is about the selected lines. */
type Sheet = { kind: 'save' } | { kind: 'delete'; line?: CartMirrorLine };

/** Saving and deleting lines, each through its sheet. */
export function useCartSheets({ lines, split, isSignedIn }: CartData, notices: CartNotices) {
  const navigation = useAppNavigation();
  const [sheet, setSheet] = useState<Sheet>();
  const close = () => setSheet(undefined);
  const chosenLines = selectedLines(split?.available.map(({ data }) => data));

  const [changeSavedCarts, isSaving] = useSavedCartChange();
  const [deleteItems, { isLoadingDeleteItemsCart }] = useDeleteItemsFromCart({
    onSuccess: () => {
      close();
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
    // One line that the SKU converter does not know would have the whole cart refused.
    const items = chosenLines.flatMap(({ IDItem, quantity }) =>
      IDItem ? [{ item_id: IDItem, qty: quantity }] : [],
    );
    const count = chosenLines.length - items.length;
    if (items.length === 0) return showSaveFailure(translate('cart.save_cart_none'));
    changeSavedCarts(SavedCartActions.postSavedCartRequest({ title, items }), {
      onSuccess: () => {
        close();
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
    if (sheet?.kind === 'delete') deleteItems((sheet.line ? [sheet.line] : chosenLines).map(skuCodeOf));
  }

  return {
    open: sheet?.kind,
    isSaving,
    isDeleting: isLoadingDeleteItemsCart,
    close,
    pressModalSave: () => openForSelection('save'),
    pressModalDelete: () => openForSelection('delete'),
    onDeleteClick: useCallback((line: CartMirrorLine) => setSheet({ kind: 'delete', line }), []),
    pressSaveCart,
    _deleteCart,
  };
}
