/*
 * Translates the string fields of a "product_list" target into the route parameters of the product
 * list. Filters for brand, tag and category are built first, each as a group of keys or a falsy
 * value, and then spread over the plain fields.
 */
import { ProductType } from '@/config/ProductType';
import { ProductListSort } from '@/graphql/generated/schema';
import type { ProductListParams } from '@/navigation/params/catalogue';
import { type DeeplinkData, fieldOf } from './DeeplinkData';

/**
 * Text that does not start with a number gives undefined, and so does 0: "0" sets no price limit,
 * "12abc" gives 12.
 */
const wholeNumber = (text: string | undefined) => Number.parseInt(text ?? '', 10) || undefined;

/** The product list's route parameters for a "product_list" target. */
export function plpPageConverter(target: DeeplinkData): ProductListParams {
  const field = (name: string) => fieldOf(target, name);
  const title = field('title');
  const searchValue = field('key');

  const brand = field('brand_id') && {
    brandSearch: true,
    brandName: title,
    IDBrand: wholeNumber(field('brand_id')),
    brand: field('hash_brand_id'),
    brands: field('hash_brand_id'),
  };
  const tag = field('tag_id') && { tagName: title, tagId: field('tag_url') };
  const category = (field('category') ?? field('category_id')) && {
    categorySearch: true,
    categoryName: title,
    categoryID: field('category') ?? field('hash_category_id'),
  };

  // Order matters: a brand's `brands` replaces the one set just above the spreads, and a tag
  // counts only without a brand.
  return {
    type: ProductType.DEFAULT,
    searchValue,
    plpBannerPath: searchValue && field('path'),
    // The list would be refused as a whole for a sort that the server does not know.
    sort: Object.values(ProductListSort).find((sort) => sort === field('sort')),
    priceMin: wholeNumber(field('min')),
    priceMax: wholeNumber(field('max')),
    ready: field('ready'),
    color: field('color'),
    stock: field('stock'),
    brands: field('brand'),
    ...(brand || tag),
    ...category,
  };
}
