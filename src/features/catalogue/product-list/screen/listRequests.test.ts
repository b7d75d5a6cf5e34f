import { ProductType } from '@/config/ProductType';
import type { ProductListParams } from '@/navigation/params/catalogue';
import { searchFromRoute } from '../context/searchData';
import { bannerVariables, productListVariables } from './listRequests';

test.each([
  [ProductType.DEFAULT, 1, { productListSort: 'NEWEST', isShowMainFilter: true }],
  [ProductType.WHATS_NEW, 2, { productListType: 'WHATS_NEW', isShowMainFilter: false }],
  [
    ProductType.RELATED,
    1,
    { productListType: 'RELATED_PRODUCT', productListSort: 'NEWEST', isShowMainFilter: true },
  ],
])('"%s" asks for page %i without its empty fields', (type, page, expected) => {
  const search = { ...searchFromRoute({ type }, undefined), minPrice: 0, stock: 'dropped' };
  expect(productListVariables(type, search, page, null)).toStrictEqual({
    page,
    limit: 10,
    isReadyStock: false,
    minPrice: 0,
    ...expected,
  });
});

test.each<[ProductListParams, object | undefined]>([
  [
    { brand: 'b1', plpCategoryPath: 'audio' },
    { pageBannerListType: 'BRAND', getPageBannerId: 'b1' },
  ],
  [{ IDBrand: 7 }, { pageBannerListType: 'BRAND' }],
  [
    { plpCategoryPath: 'audio', tagId: 'hemat' },
    { pageBannerListType: 'CATEGORY', path: 'audio' },
  ],
  [{ tagId: 'hemat' }, { pageBannerListType: 'TAG', path: 'hemat' }],
  [
    { searchValue: 'teko', plpBannerPath: 'murah' },
    { pageBannerListType: 'KEYWORD', path: 'murah' },
  ],
  [{ searchValue: 'teko' }, undefined],
])('the banner of %j', (params, variables) => {
  expect(bannerVariables(searchFromRoute(params, undefined))).toEqual(variables);
});
