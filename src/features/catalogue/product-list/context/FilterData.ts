import type { ProductListSort } from '@/graphql/generated/schema';
import type { ProductListParams, SearchData } from '@/navigation/params/catalogue';

/** A stock location, brand or colour. One that came from the route has only its id. */
export interface FilterChoice {
  id: string;
  name?: string;
  path?: string;
}

export interface CategoryNode {
  id: string;
  name: string;
  path: string;
  children?: readonly CategoryNode[];
}

/** The filter as the customer chose it. A field whose chip was removed is absent. */
export interface FilterData {
  category?: Partial<CategoryNode>;
  price?: { min?: number; max?: number };
  showSkuReady?: boolean;
  stocks?: readonly FilterChoice[];
  brands?: readonly FilterChoice[];
  colors?: readonly FilterChoice[];
  sort?: ProductListSort;
}

export const InitialFilterData: FilterData = {
  price: {},
  showSkuReady: false,
  stocks: [],
  brands: [],
  colors: [],
};

/** False for a filter that the customer has emptied: that one has a price of 0 or lacks a field. */
export const isInitialFilter = ({ category, price, showSkuReady, stocks, brands, colors }: FilterData) =>
  !category &&
  showSkuReady === false &&
  price !== undefined &&
  price.min === undefined &&
  price.max === undefined &&
  [stocks, brands, colors].every((choices) => choices?.length === 0);

export const splitIds = (joined: string | null | undefined) => (joined ? joined.split(';') : []);

export const joinIds = (choices: readonly FilterChoice[] = []) =>
  choices.map(({ id }) => id).join(';') || null;

export const includesChoice = (choices: readonly FilterChoice[] | undefined, { id }: FilterChoice) =>
  choices?.some((choice) => choice.id === id) ?? false;

/** Those of `choices` that are also among `others`, in their own order. */
export const sharedChoices = <Choice extends FilterChoice>(
  choices: readonly Choice[] | undefined,
  others: readonly FilterChoice[] | undefined,
) => choices?.filter((choice) => includesChoice(others, choice)) ?? [];

export function filterFromRoute(params: ProductListParams): FilterData {
  const choicesOf = (joined?: string | null) => splitIds(joined).map((id) => ({ id }));
  return {
    category: params.categoryID ? { id: params.categoryID } : undefined,
    price: { min: params.priceMin || undefined, max: params.priceMax || undefined },
    showSkuReady: params.ready === 'true',
    stocks: choicesOf(params.stock),
    brands: choicesOf(params.brands),
    colors: choicesOf(params.color),
  };
}

export const hasPriceBound = ({ price }: FilterData) => Boolean(price?.min || price?.max);

/** The brand that a list was opened with is not a choice of the customer's. */
export const hasChosenBrands = ({ brands }: FilterData, search: SearchData | null) =>
  Boolean(brands?.length) && search?.brand !== search?.initialBrand;

export const countFilters = (filter: FilterData, search: SearchData | null) =>
  [
    // Without id and name it only leads back to the list's own category.
    filter.category?.id || filter.category?.name,
    hasPriceBound(filter),
    filter.showSkuReady,
    filter.stocks?.length,
    hasChosenBrands(filter, search),
    filter.colors?.length,
  ].filter(Boolean).length;
