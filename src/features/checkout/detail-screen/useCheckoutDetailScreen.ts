import { useRef, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import type { AppError } from '@/core/errors/AppError';
import { useIsBeingChanged } from '@/core/view-model/useIsBeingChanged';
import { useUpdateCartData } from '@/features/cart/useUpdateCartData';
import { useUpdateQtyItemsFromCart } from '@/features/cart/useUpdateQtyItemsFromCart';
import { CurrentCartDocument } from '@/graphql/generated/operations';
import type { CheckoutDetailLine } from '@/navigation/params/checkout';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { CartWeightOverSheetHandle } from './CartWeightOverSheet';
import { toCheckoutParams } from './checkoutParams';
import { useValidateCheckoutOption } from './detailViewModels';
import { stockRefusal } from './storeOptions';
import { useStoreDetail } from './useStoreDetail';

export function useCheckoutDetailScreen() {
  const navigation = useAppNavigation();
  const detail = useStoreDetail();
  const { store, option } = detail;
  const { availableItems = [], unavailableItems = [] } = detail.dataList ?? {};
  const toast = useRef<AlertMessageHandle>(null);
  const weightSheet = useRef<CartWeightOverSheetHandle>(null);
  const [wantsDropship, setWantsDropship] = useState(false);
  // A reload may withdraw the offer, and the box with it.
  const isDropship = wantsDropship && Boolean(store?.dropship?.isAllow);
  const [edit, setEdit] = useState<{ line?: CheckoutDetailLine; isOpen: boolean }>({ isOpen: false });
  const [changeQuantity, { isLoadingUpdateItemsCart, flush }] = useUpdateQtyItemsFromCart({
    onError: (_code, message) => showError({ message }),
  });
  // Another store's page may have been left with its change on the way.
  const isChanging = useIsBeingChanged(CurrentCartDocument) || isLoadingUpdateItemsCart;
  const updateMirror = useUpdateCartData();

  function showError({ message }: AppError) {
    if (message) toast.current?.showAlert({ message });
  }

  function goToCheckout() {
    if (!store || !option) return;
    const message = stockRefusal(option);
    if (message) return toast.current?.showAlert({ message, imageType: 'Error' });

    updateMirror(
      [...availableItems, ...unavailableItems].map(({ productSKU, quantity, dataCheckout }) => ({
        skuId: productSKU.id,
        quantity,
        selected: dataCheckout.isEnabled,
      })),
    );
    navigation.navigate(
      'CheckoutScreen',
      toCheckoutParams({ ...detail, store, option, isDropship, availableItems }),
    );
  }

  // It keeps what was chosen at the press, which is what the server checks.
  const proceed = useRef(goToCheckout);
  const [validate, validation] = useValidateCheckoutOption({
    onSuccess: () => proceed.current(),
    onError(error) {
      if (error.code === 'CHECKOUT_TOTAL_WEIGHT') return weightSheet.current?.show();
      showError(error);
      // The stock may have changed since it was shown.
      detail.load();
    },
  });

  function checkout() {
    if (!option) return;
    proceed.current = goToCheckout;
    const items = availableItems.map(({ productSKU, quantity }) => ({ id: productSKU.id, quantity }));
    validate({ requestBody: { dropship: isDropship, eventId: null, id: option.id, items } });
  }

  return {
    detail,
    toast,
    weightSheet,
    isDropship,
    toggleDropship: () => setWantsDropship(!isDropship),
    canCheckout: availableItems.length > 0 && !isChanging && !detail.isReloading,
    isValidating: Boolean(validation.loading),
    checkout,
    edit,
    openEdit: useLatestCallback((line: CheckoutDetailLine) => setEdit({ line, isOpen: true })),
    closeEdit: useLatestCallback(() => setEdit({ ...edit, isOpen: false })),
    updateQuantity: useLatestCallback((change: { productId: string; quantity: number }) => {
      changeQuantity(change.productId, change.quantity);
      flush();
    }),
    leave: navigation.goBack,
  };
}
