import { bannerUrl, PRODUCT_VIEWS, type Promotion, productPictureUrl } from '../../media/urls';
import type { Shop } from '../shop';
import type { Brand } from './brands';
import type { Sku } from './types';

/** Three views, or none for a SKU without pictures. */
export const picturesOf = (shop: Shop, { hasPicture, product, color }: Sku): string[] =>
  hasPicture
    ? PRODUCT_VIEWS.map((view) => productPictureUrl(shop, product.model.kind, color.colorCode, view))
    : [];

export const pictureOf = (shop: Shop, sku: Sku) => picturesOf(shop, sku)[0] ?? null;

/** Relative to the shop's origin. */
export const logoPathOf = (brand: Brand) => `media/brands/${brand.name}.png`;

/** A banner that shows some of the goods. */
export const bannerOf = (shop: Shop, skus: readonly Sku[], promotion: Promotion) =>
  bannerUrl(shop, {
    kinds: [...new Set(skus.map((sku) => sku.product.model.kind))].slice(0, 3),
    ...promotion,
  });
