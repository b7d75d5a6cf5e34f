import { AppSettings, WebUrlHolder } from '@/config/AppSettings';
import { calculateDiscount } from '@/i18n/money';
import { getVideoIdFromUrl } from '@/i18n/videoLink';
import type { LegacyCartItem } from '@/state/cart/legacyCartLines';
import type { SavedCartItem } from '@/state/cart/savedCart';
import { priceToPay } from '@/state/product/restProduct';

/** Rounded, because 1.005 × 1000 is 1004.9999999999999. */
export const gramsOf = ({ product }: SavedCartItem) => Math.round(Number(product?.Weight ?? 0) * 1000);

export function AdaptorSavedCartToCart(item: SavedCartItem): LegacyCartItem {
  const { product, price: normalPrice } = item;
  const discountPrice = priceToPay(item);
  const videoId = product?.Video && getVideoIdFromUrl(product.Video);
  return {
    IDItem: item.IDItem,
    IDProduct: product?.IDProduct ?? 0,
    images: item.images?.large ?? [],
    nameProduct: product?.Name ?? '',
    normalPrice,
    discountPrice,
    objDiscount: calculateDiscount(normalPrice ?? 0, discountPrice ?? 0),
    isDiscountShow: Boolean(discountPrice),
    colors: item.color,
    amountRating: (product?.Rating ?? 0) / 2,
    sku: item.sku,
    weight: String(gramsOf(item)),
    warranty: product?.Guarantee ?? '',
    description: product?.Overview?.replaceAll('/upload/', `${WebUrlHolder.webUrl}/upload/`) ?? '',
    youtubeEmbed: videoId ? `${AppSettings.youtubeEmbed}${videoId}` : '',
    stock: item.stock.map(({ IDBranch, Name, stock_item }) => ({ IDBranch, City: Name, stock: stock_item })),
    Qty: item.Qty,
  };
}
