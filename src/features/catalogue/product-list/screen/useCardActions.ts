import { useMemo, useRef } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { NO_IMAGE } from '@/config/constants';
import { useFlashSaleBuy } from '@/features/cart/flash-sale/useFlashSaleBuy';
import type { CartShakeHandle } from '@/features/cart/header-button/HeaderCartButton';
import { useAddToCart } from '@/features/cart/useAddToCart';
import type { EventEntry } from '@/features/product/model/converters';
import type { ProductListEntry } from '@/features/product/model/ProductUi';
import type { StockSheetsHandle } from '@/features/stock/StockSheets';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { flashSaleOfferOf } from '../events/flashSaleOffer';
import { useWatchlistMarks } from './useWatchlistMarks';

/** What the cards' controls do, and the views through which they answer. */
export function useCardActions() {
  const navigation = useAppNavigation();
  const toast = useRef<AlertMessageHandle>(null);
  const dialog = useRef<MessageDialogHandle>(null);
  const cartButton = useRef<CartShakeHandle>(null);
  const stockSheets = useRef<StockSheetsHandle>(null);

  const { marks, onWatchlistPress } = useWatchlistMarks(toast);
  const { buyNow } = useFlashSaleBuy({ toast, dialog });
  const [addToCart] = useAddToCart({
    onSuccess() {
      cartButton.current?.shakeCart();
      toast.current?.showAlert({
        imageType: 'Success',
        message: translate('detail_product.success_add_to_cart'),
        label: { name: translate('see'), onClick: () => navigation.push('SecondaryCartScreen') },
      });
    },
    onError: (_code, message) => toast.current?.showAlert({ imageType: 'Error', message }),
  });

  // Made once: a new handler would redraw every card.
  const actions = useMemo(
    () => ({
      onPress: (idSku: string) => navigation.push('ProductDetailScreen', { idSku }),
      onAddToCartPress: (id: string) => addToCart({ productSKU: { id }, quantity: 1 }),
      onWatchlistPress,
      onRemindMePress: ({ id }: ProductListEntry) => stockSheets.current?.showReminder(id),
      onShowInfoStock: ({ id, group, imageUrl }: ProductListEntry) =>
        stockSheets.current?.showStockInfo(id, {
          id,
          product: { name: group?.name },
          images: [{ medium: imageUrl || NO_IMAGE.medium }],
        }),
      onPressFlashSale: ({ id, appScreen, legacyId }: EventEntry) =>
        navigation.push('ProductDetailScreen', {
          idSku: id,
          eventId: appScreen?.value?.eventId ?? undefined,
          idItemLegacy: legacyId,
        }),
      onPressBuyNow: (product: EventEntry) => buyNow(flashSaleOfferOf(product)),
    }),
    [navigation, addToCart, onWatchlistPress, buyNow],
  );

  return { toast, dialog, cartButton, stockSheets, marks, actions };
}

export type CardActions = ReturnType<typeof useCardActions>['actions'];
