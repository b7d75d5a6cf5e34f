import { ProductType } from '@/config/ProductType';
import type { ProductListParams } from '@/navigation/params/catalogue';
import { listParamsOf, scopeLabelOf } from '../../search-screen/searchRules';
import { builtFromRoute, headerCategoryOf, type ListState, NO_LIST, withFilter } from '../context/listState';
import { withoutField } from './activeChips';
import { headerTextsOf, searchScreenParamsOf } from './headerRules';

const open = (params: ProductListParams) =>
  builtFromRoute(NO_LIST, { type: ProductType.DEFAULT, ...params }, '1;3');
const paramsOfSearch = (params: ProductListParams, list: ListState) =>
  searchScreenParamsOf(params, list.search, headerCategoryOf(list));

/** Where the list's search box says that it looks, and where the search screen then does. */
const scopesOf = (params: ProductListParams, list = open(params)) => [
  headerTextsOf(params, list.search).placeholder,
  scopeLabelOf(paramsOfSearch(params, list)),
];

test.each<ProductListParams>([
  { categorySearch: true, categoryName: 'Ini', plpCategoryPath: 'ini' },
  { categorySearch: true, categoryName: 'Ini', categoryID: 'c1' },
  { categorySearch: true, categoryName: 'Ini', brand: 'b1' },
  { brandSearch: true, brandName: 'Ini', brand: 'b1', brands: 'b1' },
])('the list %j is searched where its box says, and so is what was found', (params) => {
  expect(scopesOf(params)).toEqual(['Ini', 'Ini']);
  expect(scopesOf(listParamsOf('teko', paramsOfSearch(params, open(params))))).toEqual(['Ini', 'Ini']);
});

test("a list that has lost its link's category is searched as the whole shop", () => {
  const params = { categorySearch: true, categoryName: 'Dapur', categoryID: 'c1' };
  const list = open(params);
  const widened = withFilter(list, withoutField(list.filter, 'category'));
  expect(scopesOf(params, widened)).toEqual(['TorvakStore', '']);
  const elsewhere = withFilter(widened, { category: { id: 'c2', name: 'Audio', path: 'audio' } });
  expect(scopesOf(params, elsewhere)).toEqual(['TorvakStore', 'Audio']);
});
