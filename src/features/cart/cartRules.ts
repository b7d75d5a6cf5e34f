import { sum } from '@/components/utils/sum';
import { BRANCH_ONLINE } from '@/config/constants';
import { amountToPay } from '@/features/product/model/productRules';
import { MemberType } from '@/graphql/generated/schema';
import type { CartMirrorLine } from '@/state/cart/cart';

type Lines = readonly CartMirrorLine[];
type Sku = CartMirrorLine['productSKU'];

/** What the rules read of a `LegacyBranch`. */
export type LegacyBranches = readonly { id: number; branch: { id: string; groupId: string } }[];

type CartLineBranchStock = NonNullable<Sku['stocks']>[number] & {
  IDBranch: number;
  stock_item: number | null;
};

const enabledLines = (lines: Lines = []) => lines.filter((line) => line.enabled);

export const selectedLines = (lines: Lines = []) => lines.filter((line) => line.selected);

/** A line lacks `IDSKU` until the SKU converter has resolved it, which it may never do. */
export const skuCodeOf = (line: CartMirrorLine) => line.IDSKU ?? line.productSKU.id;

/** Guests, and members without a price of their own, pay the retail price. */
export function findMemberPrice(prices: Sku['prices'], memberType?: MemberType | null) {
  const priceFor = (tier?: MemberType | null) => prices?.find((price) => price.memberType === tier);
  return priceFor(memberType) ?? priceFor(MemberType.RetailOnline) ?? prices?.[0];
}

/** What the line itself shows. */
export const getFinalMemberPrice = (prices: Sku['prices'], memberType?: MemberType | null) =>
  amountToPay(findMemberPrice(prices, memberType)) ?? 0;

export const calculateTotalPrice = (lines: Lines, memberType?: MemberType | null) =>
  sum(
    selectedLines(lines),
    (line) => getFinalMemberPrice(line.productSKU.prices, memberType) * line.quantity,
  );

/** @public */
export const calculateTotalWeight = (lines: Lines) =>
  sum(selectedLines(lines), (line) => (line.productSKU.product?.weight?.value ?? 0) * line.quantity);

/** @public */
export const calculateFlashSaleWeight = (weight: number) => Math.ceil(weight);

/** Counts lines of the mirror and of the old local cart alike, selected or not. */
export const countCartTotalQty = (lines: readonly { quantity?: number; Qty?: number }[]) =>
  sum(lines, (line) => line.quantity ?? line.Qty ?? 0);

export const hasSelected = (lines?: Lines) => enabledLines(lines).some((line) => line.selected);

/** Despite its name: whether any line is enabled. */
export const isEnableAll = (lines?: Lines) => enabledLines(lines).length > 0;

export const isSelectAll = (lines?: Lines) =>
  isEnableAll(lines) && enabledLines(lines).every((line) => line.selected);

export const isCanBuy = (lines?: Lines) => selectedLines(lines).length > 0;

export const recapCartOrder = (lines?: Lines) =>
  selectedLines(lines).map((line) => ({ qty: line.quantity, item_id: line.IDItem, skuID: skuCodeOf(line) }));

export const recapCartOrderFinish = (lines?: Lines) =>
  selectedLines(lines)
    .filter((line) => line.quantity && line.productSKU.id)
    .map((line) => ({ quantity: line.quantity, id: line.productSKU.id }));

/**
 * The online warehouse delivers everywhere, so it is close to every group. Until the group is known, any branch may
 * be close: a line that is taken for sold out loses its tick.
 */
export function getStoreStock(
  selectedGroupId: string | undefined,
  legacyBranches: LegacyBranches | undefined,
  line: CartMirrorLine,
) {
  const allStock: CartLineBranchStock[] = [];
  const closestStocks: CartLineBranchStock[] = [];
  const otherStocks: CartLineBranchStock[] = [];
  for (const { id, branch } of legacyBranches ?? []) {
    const found = line.productSKU.stocks?.find((stock) => stock.branchId === branch.id);
    if (!found) continue;
    const stock = { ...found, IDBranch: id, stock_item: found.stockRemaining };
    const isClose = !selectedGroupId || branch.groupId === selectedGroupId || id === BRANCH_ONLINE;
    allStock.push(stock);
    (isClose ? closestStocks : otherStocks).push(stock);
  }
  return { allStock, otherStocks, closestStocks };
}
