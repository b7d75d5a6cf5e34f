/*
 * Flattens the shop's product detail into the single object that the detail page state holds. It
 * settles the price to pay, joins the colour to the name and makes links absolute. A missing
 * product gives the same fields with empty values.
 */
import { AppSettings, WebUrlHolder } from '@/config/AppSettings';
import { calculateDiscount } from '@/i18n/money';
import { getVideoIdFromUrl } from '@/i18n/videoLink';
import { onWebSite } from '@/state/links';
import { priceToPay, type RestProductDetail } from './restProduct';

/**
 * Derived from the converter, so a field added there changes this type too.
 */
export type LegacyProductDetail = ReturnType<typeof fromProductDetailResponseToUi>;

/**
 * The plain product name is used when there are no colours or none matches the item's `IDColor`.
 */
function nameWithColour({ product, color, IDColor }: RestProductDetail): string {
  const chosen = color?.find((entry) => entry.IDColor === IDColor);
  return chosen ? `${product.Name} - ${chosen.color.Name}` : product.Name;
}

/**
 * The matched folder is put back after the site address, so `/upload/` and `/upload2/` each stay
 * as they were.
 */
function withAbsoluteUploads(html: string): string {
  return html.replace(/\/upload2?\//g, (path) => `${WebUrlHolder.webUrl}${path}`);
}

export function fromProductDetailResponseToUi(detail: RestProductDetail | null | undefined) {
  const product = detail?.product;
  const normalPrice = detail?.price ?? 0;
  // Without a detail both prices are 0, so no discount is shown.
  const discountPrice = detail ? priceToPay(detail) : 0;
  // Without a video id the embed link stays empty instead of pointing at no video.
  const videoId = getVideoIdFromUrl(product?.Video);

  return {
    IDItem: detail?.IDItem ?? '',
    IDProduct: detail?.IDProduct ?? '',
    images: detail?.images?.large ?? [],
    imagesOri: detail?.images?.ori ?? [],
    nameProduct: detail ? nameWithColour(detail) : '',
    normalPrice,
    discountPrice,
    objDiscount: calculateDiscount(normalPrice, discountPrice),
    isDiscountShow: discountPrice < normalPrice,
    colors: detail?.color ?? [],
    amountRating: (product?.Rating ?? 0) / 2,
    sku: detail?.sku ?? '',
    url: detail ? onWebSite(detail.url) : '',
    weight: String(Number(product?.Weight ?? 0)),
    warranty: product?.Guarantee ?? '',
    description: withAbsoluteUploads(product?.Overview ?? ''),
    additionalInfo: product?.Information ?? '',
    youtubeEmbed: videoId ? `${AppSettings.youtubeEmbed}${videoId}` : '',
    IDColor: detail?.IDColor ?? 0,
    watched: detail?.watched ?? false,
    open_graph: detail?.open_graph ?? null,
    guideUrl: product?.guide_url ?? null,
    volume: detail?.volume ?? null,
    boxItem: product?.box_item ?? null,
  };
}
