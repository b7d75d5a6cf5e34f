import { ProductType } from '@/config/ProductType';
import { translate } from '@/i18n/translator';
import type { ProductListParams, SearchData, SearchScreenParams } from '@/navigation/params/catalogue';
import type { HeaderCategory } from '../context/listState';
import { isEventType } from '../context/listTypes';

export interface HeaderTexts {
  /** With `withSearch`, the text in the search box. */
  title: string;
  /** Follows "Cari di " in an empty search box. */
  placeholder: string;
  withSearch: boolean;
  withShare: boolean;
}

export function headerTextsOf(
  params: ProductListParams,
  search: SearchData | null,
  /** Absent until the event has come. */
  eventTitle?: string,
): HeaderTexts {
  const { type = ProductType.DEFAULT, categoryName, brandName } = params;
  const titled = (title: string, withShare: boolean) => ({
    title,
    placeholder: '',
    withSearch: false,
    withShare,
  });

  if (isEventType(type)) return titled(eventTitle ?? '', eventTitle !== undefined);
  if (type !== ProductType.DEFAULT) return titled(type, true);
  if (params.tagId) return titled(params.tagName || categoryName || '', false);

  // The category of a link is a chip, which can be taken off.
  const hasCategory = !params.categoryID || params.plpCategoryPath || search?.category;
  const scope = (params.categorySearch && hasCategory && categoryName) || (params.brandSearch && brandName);
  return {
    title: search?.keyword ?? '',
    placeholder: scope || translate('torvak'),
    withSearch: true,
    withShare: false,
  };
}

/** For a search inside the list. */
export function searchScreenParamsOf(
  { type = ProductType.DEFAULT, brandName, IDBrand, eventKey }: ProductListParams,
  search: SearchData | null,
  category: HeaderCategory | null,
  eventTitle?: string,
): SearchScreenParams {
  const isEvent = isEventType(type);
  return {
    searchValue: search?.keyword ?? '',
    category: category?.name || category?.path ? { id: category.path, name: category.name } : null,
    brand: brandName ? { id: IDBrand, name: brandName } : null,
    type,
    eventKey: (isEvent && eventKey) || null,
    eventName: (isEvent && eventTitle) || null,
    prevSearch: search,
  };
}
