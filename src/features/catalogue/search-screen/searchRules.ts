import { ProductType } from '@/config/ProductType';
import { capitalise } from '@/i18n/capitalise';
import type { ProductListParams, SearchScreenParams } from '@/navigation/params/catalogue';

const MAX_LAST_SEARCHES = 5;

/** The name of the list that a search can stay inside; empty when there is none. */
export function scopeLabelOf({ category, brand, type, eventName, prevSearch }: SearchScreenParams): string {
  // A list that was opened on a category's or a brand's id has no path.
  if (category && (category.id || prevSearch?.category || prevSearch?.initialBrand))
    return category.name ?? '';
  if (brand?.name) return brand.name;

  switch (type) {
    case ProductType.WHATS_NEW:
    case ProductType.COMING_SOON:
    case ProductType.BEST_BUY:
    case ProductType.RELATED:
      return type;
    case ProductType.FLASH_SALE:
    case ProductType.EVENT:
      return eventName ?? '';
    default:
      return '';
  }
}

/** Without a scope the list searches the whole shop. A brand scope travels inside `prevSearch`, but for its name. */
export function listParamsOf(searchValue: string, scope?: SearchScreenParams): ProductListParams {
  const path = scope?.category?.id ?? null;
  return {
    searchValue,
    categorySearch: scope !== undefined,
    brandSearch: scope !== undefined,
    brandName: scope?.brand?.name,
    categoryName: scope?.category?.name ?? null,
    categoryID: path,
    plpCategoryPath: path,
    type: scope?.type ?? ProductType.DEFAULT,
    eventKey: scope?.eventKey ?? null,
    prevSearch: scope?.prevSearch ?? null,
  };
}

export const newestSearches = (stored: readonly string[]) => stored.slice(-MAX_LAST_SEARCHES).reverse();

/** The typed text as the screen repeats it. */
export const quoted = (text: string) => `"${capitalise(text)}"`;
