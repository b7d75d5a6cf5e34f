/*
 * Answers the category list by joining the category tree with the SKUs and brands found under each
 * top category. Each item repeats the plain entry with its nested children and adds a banner, the
 * lowest categories as a flat list, the brands that have SKUs there and up to six pictured SKUs.
 * Everything is worked out again on each request, and the shop is needed only for pictures and
 * addresses.
 */
import type { Area } from '../http/area';
import { BRANDS } from '../shop/catalogue/brands';
import { CATEGORY_TREE, type Category, withDescendants } from '../shop/catalogue/categories';
import { bannerOf, logoPathOf, pictureOf } from '../shop/catalogue/pictures';
import { SKUS } from '../shop/catalogue/products';
import type { Shop } from '../shop/shop';
import { toAppScreen } from './catalogueViews';

const listOf = ({ name, path }: Category) => toAppScreen('PRODUCT_LIST', name, { path });

const toEntry = (category: Category): object => ({
  name: category.name,
  appScreen: listOf(category),
  children: category.children.map(toEntry),
});

function toCategoryListItem(shop: Shop, category: Category) {
  // The trail of a product's category is searched, so a SKU filed deep in the tree also counts for
  // the categories above it that its trail names.
  const skus = SKUS.filter((sku) => sku.stock === null && sku.product.category.trail.includes(category.path));
  // A map keeps the place of the first entry for a key but the value of the last, so each model is
  // shown by its last SKU, in the order in which the models first appear.
  const onePerModel = [...new Map(skus.map((sku) => [sku.product.model, sku])).values()];
  // The category itself is left out, so one without children gets an empty list.
  const leaves = withDescendants(category).filter((each) => each !== category && each.children.length === 0);
  return {
    ...toEntry(category),
    id: category.id,
    banner: {
      appScreen: listOf(category),
      image: bannerOf(shop, skus, { title: category.name, width: 726, height: 456 }),
    },
    categories: leaves.map(toEntry),
    brands: BRANDS.filter(({ id }) => skus.some((sku) => sku.product.brand.id === id)).map((brand) => ({
      name: brand.name,
      image: `${shop.origin}/${logoPathOf(brand)}`,
      appScreen: toAppScreen('PRODUCT_LIST', brand.name, { brand: brand.id, path: category.path }),
    })),
    skus: onePerModel.slice(0, 6).map((sku) => ({
      image: pictureOf(shop, sku),
      appScreen: toAppScreen('PRODUCT_DETAIL', sku.product.name, { skuCode: sku.id }),
    })),
  };
}

export const catalogueCategoriesArea: Area = {
  resolvers: {
    getCategoryList: (_args, { shop }) => CATEGORY_TREE.map((category) => toCategoryListItem(shop, category)),
  },
};
