import type { ProductType } from '@/config/ProductType';
import type { ProductListSort, ProductListType } from '@/graphql/generated/schema';

/** The search of one product list. Several ids are joined by ";". */
export interface SearchData {
  brand: string | null;
  brandLegacy: number | null;
  category: string | null;
  color: string | null;
  isReadyStock: boolean;
  isShowMainFilter: boolean;
  keyword: string | null;
  limit: number;
  maxPrice: number | null;
  minPrice: number | null;
  /** Always 1: later pages are asked for without changing the search. */
  page: number;
  path: string | null;
  productListSort: ProductListSort;
  productListType: ProductListType | null;
  relatedSkuId: string | null;
  stock: string | null;
  tag: string | null;
  /** The branches of the selected group; absent while none is selected. */
  branch?: string;
  /** What the list was opened with. The brand returns when the filter chooses none. */
  initialPath: string | null;
  initialBrand: string | null;
  plpBannerPath: string | null;
}

/** Several ids are joined by ";". */
export interface ProductListParams {
  /** Without it the list asks for nothing. */
  type?: ProductType;
  searchValue?: string | null;
  /** The search of the list from which the search screen was opened. */
  prevSearch?: SearchData | null;
  sort?: ProductListSort | null;
  plpCategoryPath?: string | null;
  categoryName?: string | null;
  /** Also selects that category in the filter. */
  categoryID?: string | null;
  categorySearch?: boolean;
  /** The list's own brands. */
  brand?: string | null;
  /** The brands that the filter starts with. */
  brands?: string | null;
  IDBrand?: number | null;
  brandName?: string | null;
  brandSearch?: boolean;
  tagId?: string | null;
  tagName?: string | null;
  color?: string | null;
  stock?: string | null;
  /** "true" starts the filter with available products only. */
  ready?: string | null;
  priceMin?: number | null;
  priceMax?: number | null;
  /** The SKU whose related products are listed. */
  relatedId?: string | null;
  /** The page banner of a keyword list. */
  plpBannerPath?: string | null;
  eventKey?: string | null;
}

/** Given by a product list, for a search inside it. */
export interface SearchScreenParams {
  searchValue?: string;
  /** `id` is the category's path. */
  category?: { id?: string | null; name?: string | null } | null;
  /** `id` is the brand's legacy id. */
  brand?: { id?: number | null; name: string } | null;
  type?: ProductType;
  eventKey?: string | null;
  eventName?: string | null;
  prevSearch?: SearchData | null;
}

export type CatalogueRoutes = {
  KATEGORI: undefined;
  ProductListScreen2: ProductListParams | undefined;
  BrandlistScreen: undefined;
  SearchScreen: SearchScreenParams | undefined;
};
