import { AppSettings } from '@/config/AppSettings';
import type { ProductType } from '@/config/ProductType';
import type {
  GetEventQueryVariables,
  GetPageBannerQueryVariables,
  GetProductListQueryVariables,
} from '@/graphql/generated/operations';
import type { SearchData } from '@/navigation/params/catalogue';
import { graphqlListTypeOf, isLaunchType } from '../context/listTypes';

export function productListVariables(
  type: ProductType,
  search: SearchData,
  page: number,
  stock: string | null,
): GetProductListQueryVariables {
  const variables = {
    ...search,
    page,
    isShowMainFilter: page === 1,
    productListType: graphqlListTypeOf(type),
    productListSort: isLaunchType(type) ? null : search.productListSort,
    stock,
  };
  return Object.fromEntries(Object.entries(variables).filter(([, value]) => value != null));
}

export const eventVariables = (
  key: string,
  { keyword }: SearchData,
  page: number,
): GetEventQueryVariables => ({
  key,
  page,
  limit: AppSettings.limitProductSearch,
  isShowDetail: page === 1,
  keyword: keyword || null,
});

/** None for a list that is no page of the shop's own. */
export function bannerVariables(search: SearchData): GetPageBannerQueryVariables | undefined {
  const { brand, path, tag, plpBannerPath } = search;
  if (brand) return { pageBannerListType: 'BRAND', getPageBannerId: brand };
  if (search.brandLegacy || search.initialBrand) return { pageBannerListType: 'BRAND' };
  if (path && search.initialPath) return { pageBannerListType: 'CATEGORY', path };
  if (tag) return { pageBannerListType: 'TAG', path: tag };
  return plpBannerPath ? { pageBannerListType: 'KEYWORD', path: plpBannerPath } : undefined;
}
