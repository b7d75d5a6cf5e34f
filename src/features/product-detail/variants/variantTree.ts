import { BRANCH_ONLINE, VARIANT_COLOR } from '@/config/constants';
import type { BranchGroupClose, StockBranchRecord } from '@/core/branch/branchGroups';
import { checkStockAvailableProductSku } from '@/features/product/model/productRules';
import type { ProductVariantsFragment } from '@/graphql/generated/operations';
import type { Sku } from '../pageTypes';

export type Variants = ProductVariantsFragment['variants'];
/** A first-level choice. It holds either SKUs, which are its colours, or second-level choices that do. */
export type VariantOption = Variants[number]['options'][number];
export type VariantSku = VariantOption['skus'][number];

export const optionsOf = (variants: Variants): VariantOption[] => variants[0]?.options ?? [];

export const secondLevelOf = (option?: VariantOption) => (option?.skus.length ? [] : (option?.options ?? []));

export const colorsOf = (option: VariantOption | undefined, second: number): VariantSku[] =>
  secondLevelOf(option)[second]?.skus ?? option?.skus ?? [];

/** Where a SKU stands in the tree; the last place, should it have several. */
export function positionOf(options: readonly VariantOption[], skuId?: string) {
  return options
    .flatMap((option, first) =>
      (option.skus.length > 0 ? [option] : option.options).map(({ skus }, second) => ({
        first,
        second,
        color: skus.findIndex(({ id }) => id === skuId),
      })),
    )
    .findLast(({ color }) => color >= 0);
}

export function variantPairsOf(options: readonly VariantOption[], skuId?: string) {
  const position = positionOf(options, skuId);
  if (!position) return [];
  const option = options[position.first];
  return [option, secondLevelOf(option)[position.second]].flatMap((choice) =>
    choice ? { label: choice.label, value: choice.value } : [],
  );
}

/** How much there is to choose from, such as "2 Warna, 3 RAM". */
export function variantSummaryOf(options: readonly VariantOption[], skuId?: string): string {
  const option = options[positionOf(options, skuId)?.first ?? 0];
  if (!option) return '';
  const summary = (colors: number) => `${colors} ${VARIANT_COLOR}, ${options.length} ${option.label}`;
  const level = secondLevelOf(option);
  const [head] = level;
  if (!head) return summary(option.skus.length);
  if (head.label === VARIANT_COLOR) return summary(level.length);
  return `${summary(head.skus.length)},\n${level.length} ${head.label}`;
}

/** The page's own colour first, then those in stock anywhere, then the rest. */
export function colorChipsOf(skus: readonly Sku[], skuId?: string) {
  const chips = skus.flatMap((sku) =>
    sku.color ? { ...sku.color, sku, isSoldOut: !checkStockAvailableProductSku(sku) } : [],
  );
  const rank = ({ sku, isSoldOut }: ColorChip) => (sku.id === skuId ? -1 : Number(isSoldOut));
  return chips.sort((one, other) => rank(one) - rank(other));
}

export type ColorChip = NonNullable<Sku['color']> & { sku: Sku; isSoldOut: boolean };

/**
 * Stricter than the page's colour chips: only the customer's own group and the online warehouse count. Without that
 * group, the stock is unknown.
 */
export function isInStockNearby(
  sku: VariantSku | undefined,
  group: BranchGroupClose | undefined,
  branches: readonly StockBranchRecord[],
): boolean | undefined {
  return (
    group &&
    branches.some(
      ({ id, branch }) =>
        (id === BRANCH_ONLINE || group.branches.some((each) => each.id === id)) &&
        sku?.stocks.some(({ branchId, isStockAvailable }) => isStockAvailable && branchId === branch.id),
    )
  );
}
