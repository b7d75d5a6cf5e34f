import { ALL_FILTER } from '@/config/constants';
import type { SearchData } from '@/navigation/params/catalogue';
import {
  type CategoryNode,
  type FilterChoice,
  type FilterData,
  includesChoice,
  sharedChoices,
  splitIds,
} from '../context/FilterData';

type Choices = readonly FilterChoice[];

/** The filter sheet's choices before they are applied. A bound of 0 is no bound. */
export interface PendingFilter {
  category?: Partial<CategoryNode>;
  price: { min: number; max: number };
  showSkuReady: boolean;
  stocks: Choices;
  brands: Choices;
  colors: Choices;
}

export const CHIP_LIMIT = 5;

export const NOTHING_PENDING: PendingFilter = {
  category: undefined,
  price: { min: 0, max: 0 },
  showSkuReady: false,
  stocks: [],
  brands: [],
  colors: [],
};

export function pendingFromApplied(
  { category, price, showSkuReady, stocks = [], colors = [] }: FilterData,
  search: SearchData | null,
  offeredBrands: Choices = [],
): PendingFilter {
  return {
    category,
    price: { min: price?.min ?? 0, max: price?.max ?? 0 },
    showSkuReady: showSkuReady || stocks.length > 0,
    stocks,
    brands: splitIds(search?.brand).flatMap((id) => offeredBrands.filter((brand) => brand.id === id)),
    colors,
  };
}

const isAllStocks = ({ id }: FilterChoice) => id === ALL_FILTER;
const isAllBrands = ({ path }: FilterChoice) => path === ALL_FILTER;

/** An entry that stands for all excludes the other choices, and they exclude it. */
export function toggleChoice(
  chosen: Choices,
  tapped: FilterChoice,
  isAll?: (choice: FilterChoice) => boolean,
) {
  if (includesChoice(chosen, tapped)) return chosen.filter(({ id }) => id !== tapped.id);
  return isAll?.(tapped) ? [tapped] : [...chosen.filter((choice) => !isAll?.(choice)), tapped];
}

export function toggleStock(pending: PendingFilter, tapped: FilterChoice) {
  const stocks = toggleChoice(pending.stocks, tapped, isAllStocks);
  return { stocks, showSkuReady: pending.showSkuReady || stocks.length > 0 };
}

export const toggleBrand = (brands: Choices, tapped: FilterChoice) =>
  toggleChoice(brands, tapped, isAllBrands);

export const isBrandActive = (brands: Choices, brand: FilterChoice) =>
  brands.length === 0 ? isAllBrands(brand) : includesChoice(brands, brand);

export function brandChips(offered: Choices, pending: Choices): Choices {
  if (pending.length === 0) return offered.slice(0, CHIP_LIMIT);
  if (pending.length > CHIP_LIMIT) return pending;
  const others = offered.filter(
    (brand) => !isAllBrands(brand) && !pending.some(({ id, path }) => id === brand.id || path === brand.path),
  );
  return [...pending, ...others].slice(0, CHIP_LIMIT);
}

export function colorChips(offered: Choices, pending: Choices): Choices {
  if (pending.length > CHIP_LIMIT) return pending;
  const others = offered.filter((color) => !includesChoice(pending, color));
  return [...sharedChoices(offered, pending), ...others].slice(0, CHIP_LIMIT);
}

export const isSameCategory = (node: FilterChoice, pending: PendingFilter['category']) =>
  node.path === pending?.path || node.id === pending?.id;

export function categoryChips(offered: readonly CategoryNode[], pending: PendingFilter['category']): Choices {
  if (!pending?.name || !pending.path) return offered.slice(0, CHIP_LIMIT);
  const others = offered.filter((node) => !isSameCategory(node, pending));
  return [{ ...pending, id: pending.id ?? pending.path }, ...others].slice(0, CHIP_LIMIT);
}

// The server takes a price as a 32-bit number and refuses the whole search above it.
const HIGHEST_BOUND = 2_000_000_000;

export const parseBound = (text: string) => Math.min(Number(text.replace(/\D/g, '')), HIGHEST_BOUND);
