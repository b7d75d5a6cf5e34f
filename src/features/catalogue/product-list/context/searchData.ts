import { AppSettings } from '@/config/AppSettings';
import { ProductType } from '@/config/ProductType';
import type { ProductListType } from '@/graphql/generated/schema';
import type { ProductListParams, SearchData } from '@/navigation/params/catalogue';
import { type FilterData, joinIds } from './FilterData';

const DISCOVERY_TYPES: Partial<Record<ProductType, ProductListType>> = {
  [ProductType.COMING_SOON]: 'COMING_SOON',
  [ProductType.WHATS_NEW]: 'WHATS_NEW',
  [ProductType.JUST_ARRIVED]: 'JUST_ARRIVED',
};

export const translatePlpType = (type: ProductType | undefined) => (type && DISCOVERY_TYPES[type]) ?? null;

export function searchFromRoute(params: ProductListParams, branch: string | undefined): SearchData {
  const { prevSearch, searchValue } = params;
  const keyword = searchValue ?? null;
  if (prevSearch) {
    const productListSort = keyword ? 'BEST_MATCH' : prevSearch.productListSort;
    return { ...prevSearch, keyword, isShowMainFilter: true, productListSort, branch };
  }

  const path = params.plpCategoryPath || null;
  const brand = params.brand || null;
  const color = params.color ?? null;
  return {
    brand,
    brandLegacy: params.IDBrand ?? null,
    category: params.categoryID ?? null,
    color,
    isReadyStock: params.isReadyStock ?? false,
    isShowMainFilter: true,
    keyword,
    limit: AppSettings.limitProductSearch,
    maxPrice: params.priceMax ?? null,
    minPrice: params.priceMin ?? null,
    page: 1,
    path,
    productListSort: params.sort ?? (keyword ? 'BEST_MATCH' : 'NEWEST'),
    productListType: translatePlpType(params.type),
    relatedSkuId: params.relatedId ?? null,
    stock: params.stock ?? null,
    tag: params.tagId || null,
    branch,
    initialPath: path,
    initialBrand: brand,
    initialColor: color,
    initialStock: null,
    plpBannerPath: (keyword && params.plpBannerPath) || null,
  };
}

export const narrowSearch = (search: SearchData, filter: FilterData): SearchData => ({
  ...search,
  brand: joinIds(filter.brands) ?? search.initialBrand,
  color: joinIds(filter.colors),
  isReadyStock: filter.showSkuReady ?? false,
  maxPrice: filter.price?.max || null,
  minPrice: filter.price?.min || null,
  // A link's own category is known by its id, and stays so once the filter has learnt its path.
  path: (filter.category?.id !== search.category && filter.category?.path) || search.initialPath,
  productListSort: filter.sort ?? search.productListSort,
  stock: joinIds(filter.stocks) ?? search.initialStock,
});
