import type { FlashSaleOffer } from '@/features/cart/flash-sale/useFlashSaleBuy';
import type { EventEntry } from '@/features/product/model/converters';
import { amountToPay } from '@/features/product/model/productRules';

export function flashSaleOfferOf(product: EventEntry): FlashSaleOffer {
  const { variant1, variant2, variantColor } = product.variants ?? {};
  return {
    eventId: product.appScreen?.value?.eventId ?? '',
    newData: {
      ...product,
      name: product.group?.name ?? '',
      price: amountToPay(product.price) ?? undefined,
      weight: product.weight ?? 0,
      eventId: product.event?.eventLegacyId,
      IDItem: product.legacyId,
      // The checkout reads the picture and the variants under these names.
      images: product.imageUrl ? [{ large: product.imageUrl }] : [],
      variants: { variant_1: variant1, variant_2: variant2, variant_color: variantColor },
    },
  };
}
