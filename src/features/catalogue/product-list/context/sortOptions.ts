import type { ProductListSort } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import type { SearchData } from '@/navigation/params/catalogue';

export interface SortOption {
  id: number;
  name: string;
  value: ProductListSort;
  isActive: boolean;
}

export const SORT_DATA: readonly SortOption[] = [
  { id: 5, name: translate('search.best_match'), value: 'BEST_MATCH', isActive: true },
  { id: 1, name: translate('search.alphabet_asc'), value: 'NAME_ASC', isActive: false },
  { id: 2, name: translate('search.price_asc'), value: 'PRICE_ASC', isActive: false },
  { id: 3, name: translate('search.price_desc'), value: 'PRICE_DESC', isActive: false },
  { id: 4, name: translate('search.latest'), value: 'NEWEST', isActive: false },
];

export function sortOptionsOf(search: SearchData | null, isTagList: boolean): readonly SortOption[] {
  if (!search) return SORT_DATA;
  const canMatch = Boolean(search.keyword) && !isTagList;
  return SORT_DATA.filter(({ value }) => canMatch || value !== 'BEST_MATCH').map((option) => ({
    ...option,
    isActive: option.value === search.productListSort,
  }));
}
