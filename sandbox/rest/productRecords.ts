/*
 * Converts catalogue objects into the records that the legacy REST routes send. toRestItem
 * describes one SKU with its price for the given shopper, toRestStock its quantity per branch, and
 * toParadeEntry joins the two. The numeric product and colour ids are not stored anywhere here but
 * derived from list positions.
 */
import { BRANCHES } from '../shop/branches';
import type { Brand } from '../shop/catalogue/brands';
import { logoPathOf, picturesOf } from '../shop/catalogue/pictures';
import { priceOf } from '../shop/catalogue/prices';
import { PRODUCTS } from '../shop/catalogue/products';
import type { Shopper } from '../shop/catalogue/search';
import { quantityAt } from '../shop/catalogue/stock';
import type { Sku } from '../shop/catalogue/types';
import type { Shop } from '../shop/shop';

/**
 * The three sizes share one and the same array, so changing one of them would change the others.
 */
export function toRestImages(shop: Shop, sku: Sku) {
  const pictures = picturesOf(shop, sku);
  return { medium: pictures, large: pictures, ori: pictures };
}

/**
 * Gives one row for each branch without filtering, so a branch with nothing in stock still
 * appears. Name and City both hold the city.
 */
export const toRestStock = (shop: Shop, sku: Sku) =>
  BRANCHES.map((branch) => ({
    IDBranch: branch.legacyId,
    Name: branch.city,
    City: branch.city,
    shortName: branch.publicInitial,
    stock_item: quantityAt(shop, sku, branch),
  }));

/** `discount_price` is the price to pay, also without a discount. */
export function toRestItem({ shop, member }: Shopper, sku: Sku) {
  const { product } = sku;
  // A guest has no member type, so undefined is passed and priceOf decides what a guest pays. The
  // top price becomes price, the bottom one discount_price.
  const { top, bottom } = priceOf(shop, sku, member?.memberType);
  // The position in PRODUCTS plus one, so the first product gets 1. Reordering PRODUCTS or
  // inserting into it changes the ids that clients see.
  const IDProduct = PRODUCTS.indexOf(product) + 1;
  // A product may have fewer than two variant values; the missing ones are undefined here and
  // become null below. IDColor follows the position rule too: the second SKU of a product gets 2,
  // matching its entry in the color list.
  const [first, second] = product.variantValues;
  return {
    IDItem: sku.legacyId,
    IDProduct,
    IDColor: product.skus.indexOf(sku) + 1,
    sku: sku.id,
    price: top,
    discount_price: bottom,
    images: toRestImages(shop, sku),
    color: product.skus.map(({ color }, index) => ({ IDColor: index + 1, color: { Name: color.name } })),
    variants: {
      variant_1: first?.value ?? null,
      variant_2: second?.value ?? null,
      variant_color: sku.color.name,
    },
    product: {
      IDProduct,
      Name: product.name,
      Weight: product.weightKg.toFixed(2),
      Rating: 9,
      Guarantee: '1 Tahun',
      Overview: `<ul>${product.model.features.map((feature) => `<li>${feature}</li>`).join('')}</ul>`,
      Information: '',
      Video: null,
    },
  };
}

export const toParadeEntry = (shopper: Shopper, sku: Sku) => ({
  item: toRestItem(shopper, sku),
  stock: toRestStock(shopper.shop, sku),
});

/**
 * The logo is given at both levels of the record. The deeplink carries the web address of the
 * brand and, for navigation by id, the legacy number beside the shop's own id.
 */
export const toRestBrand = (shop: Shop, brand: Brand) => ({
  image: logoPathOf(brand),
  brand: { Name: brand.name, image: logoPathOf(brand) },
  deeplink: {
    type: 'product_list',
    url: `${shop.origin}/brands/${brand.path}`,
    value: { brand_id: brand.legacyId, hash_brand_id: brand.id, title: brand.name },
  },
});
