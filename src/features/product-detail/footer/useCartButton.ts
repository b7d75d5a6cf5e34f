import { useRef, useState } from 'react';
import type { CartShakeHandle } from '@/features/cart/header-button/HeaderCartButton';
import { useAddToCart } from '@/features/cart/useAddToCart';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { keyboard } from '@/platform/keyboard';
import type { PageNotices } from '../pageTypes';

export function useCartButton(skuId: string | undefined, { toast, dialog }: PageNotices) {
  const navigation = useAppNavigation();
  const [addedSkuId, setAddedSkuId] = useState<string>();
  const headerCart = useRef<CartShakeHandle>(null);

  function openCart() {
    toast.current?.hideAlert();
    navigation.push('SecondaryCartScreen');
  }

  const [addToCart, { isLoadingAddToCart }] = useAddToCart({
    onSuccess() {
      headerCart.current?.shakeCart();
      toast.current?.showAlert({
        imageType: 'Success',
        message: translate('detail_product.success_add_to_cart'),
        label: { name: translate('see'), onClick: openCart },
      });
    },
    onError(_code, message) {
      // By a late answer the page may show another colour, which "try again" would add.
      const title = addedSkuId === skuId ? undefined : `${translate('detail_product.sku')} ${addedSkuId}`;
      dialog.current?.showAlert({ title, message });
    },
  });

  function add(quantity: number) {
    if (!skuId) return;
    keyboard.dismiss();
    setAddedSkuId(skuId);
    addToCart({ productSKU: { id: skuId }, quantity }, 'add');
  }

  return { headerCart, add, isAdding: isLoadingAddToCart };
}
