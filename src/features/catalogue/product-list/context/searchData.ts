import { AppSettings } from '@/config/AppSettings';
import { ProductType } from '@/config/ProductType';
import type { ProductListType } from '@/graphql/generated/schema';
import type { ProductListParams, SearchData } from '@/navigation/params/catalogue';
import { type FilterData, isInitialFilter, joinIds } from './FilterData';

const DISCOVERY_TYPES: Partial<Record<ProductType, ProductListType>> = {
  [ProductType.COMING_SOON]: 'COMING_SOON',
  [ProductType.WHATS_NEW]: 'WHATS_NEW',
  [ProductType.JUST_ARRIVED]: 'JUST_ARRIVED',
};

export const translatePlpType = (type: ProductType | undefined) => (type && DISCOVERY_TYPES[type]) ?? null;

/** Without the filters of a link, which are the first choices in the filter. */
export function searchFromRoute(params: ProductListParams, branch: string | undefined): SearchData {
  const { prevSearch, searchValue } = params;
  const keyword = searchValue ?? null;
  if (prevSearch) {
    const productListSort = keyword ? 'BEST_MATCH' : prevSearch.productListSort;
    const stock = prevSearch.branch === branch ? prevSearch.stock : null;
    return { ...prevSearch, keyword, isShowMainFilter: true, productListSort, stock, branch };
  }

  const path = params.plpCategoryPath || null;
  const brand = params.brand || null;
  return {
    brand,
    brandLegacy: params.IDBrand ?? null,
    // Only a list that is named after its category is about it. Elsewhere nothing would show it after a reset.
    category: (params.categoryName && params.categoryID) || null,
    color: null,
    isReadyStock: false,
    isShowMainFilter: true,
    keyword,
    limit: AppSettings.limitProductSearch,
    maxPrice: null,
    minPrice: null,
    page: 1,
    path,
    productListSort: params.sort ?? (keyword ? 'BEST_MATCH' : 'NEWEST'),
    productListType: translatePlpType(params.type),
    relatedSkuId: params.relatedId ?? null,
    stock: null,
    tag: params.tagId || null,
    branch,
    initialPath: path,
    initialBrand: brand,
    plpBannerPath: (keyword && params.plpBannerPath) || null,
  };
}

/** `search` is what the list finds without the filter, and `linked` the id of the category that a link has chosen. */
export function filteredSearch(search: SearchData, filter: FilterData, linked?: string | null): SearchData {
  const sorted = { ...search, productListSort: filter.sort ?? search.productListSort };
  // A search inside a list carries choices that the filter does not know. The first one made here ends them.
  if (isInitialFilter(filter)) return sorted;
  const { id, path } = filter.category ?? {};
  return {
    ...sorted,
    // It is still sent as an id once the filter has learnt its path, or the list would reload.
    ...(id && id === linked ? { category: id } : path && { category: null, path }),
    brand: joinIds(filter.brands) ?? search.initialBrand,
    color: joinIds(filter.colors),
    isReadyStock: filter.showSkuReady ?? false,
    maxPrice: filter.price?.max || null,
    minPrice: filter.price?.min || null,
    stock: joinIds(filter.stocks),
  };
}
