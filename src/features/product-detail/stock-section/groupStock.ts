/*
 * Works out what a customer of one branch group can buy and how each branch's stock is shown.
 * groupStockOf matches the SKU's stock records to the online branch and the group's branches,
 * derives the flags from them, and adds the collection points to the grid alone. stockCellOf then
 * turns one grid record into a cell and needs the whole result, since a Makassar cell also depends
 * on its neighbours and on online stock. Throughout, a null stock means unlimited, so it must not
 * be treated as 0.
 */
import { BRANCH_MAKASSAR_INITIAL, BRANCH_ONLINE } from '@/config/constants';
import type { StockBranchRecord as LegacyBranch } from '@/core/branch/branchGroups';
import { type BranchStock, type ProductStore, stockStatusOf } from '@/features/stock/branchStock';
import { DateUtils } from '@/i18n/dates';
import type { Sku } from '../pageTypes';

type SkuStock = Pick<Sku, 'stocks' | 'stores'>;

const isOnline = ({ id }: LegacyBranch) => id === BRANCH_ONLINE;

/** A stock without a number has no limit. */
const isAvailable = ({ stockRemaining }: BranchStock) => stockRemaining === null || stockRemaining > 0;

/**
 * Results follow the order of `branches`, not of the SKU's stocks. A branch without a record adds
 * nothing, because flatMap drops the empty array.
 */
const stocksAt = (branches: readonly LegacyBranch[], { stocks }: SkuStock): BranchStock[] =>
  branches.flatMap(({ branch }) => stocks.find(({ branchId }) => branchId === branch.id) ?? []);

/**
 * Gives a collection point the shape of a branch record. PRE_ORDER becomes null, so it sorts with
 * the available records; any other type becomes 0 and sorts last.
 */
const storeStockOf = (store: ProductStore): BranchStock => ({
  branchId: store.stockBranchId,
  branchPublicInitial: store.initial,
  name: store.name,
  stockStatus: store.stockType,
  stockRemaining: store.stockType === 'PRE_ORDER' ? null : 0,
  isStockAvailableSoon: false,
  isMainWarehouse: false,
  isReminded: false,
  lastStockAt: null,
  stockAvailableAt: null,
});

/** A SKU's stock as a customer of that branch group sees it. Collection points show, but decide nothing. */
export function groupStockOf(sku: SkuStock, branches: readonly LegacyBranch[], groupId: string) {
  const isInGroup = ({ branch }: LegacyBranch) => branch.groupId === groupId;
  const shownBranches = branches.filter((each) => isOnline(each) || isInGroup(each));
  // Also the base of hasSoldOutBranch: with no records in the group, `every` holds on the empty
  // list and the flag is false, even though isGroupAvailable is false too.
  const inGroup = stocksAt(branches.filter(isInGroup), sku);
  const isOnlineAvailable = stocksAt(branches.filter(isOnline), sku).some(isAvailable);
  const isGroupAvailable = inGroup.some(isAvailable);
  const records = [...stocksAt(shownBranches, sku), ...sku.stores.map(storeStockOf)];
  return {
    groupId,
    shownBranches,
    isOnlineAvailable,
    isGroupAvailable,
    canBuy: isOnlineAvailable || isGroupAvailable,
    hasSoldOutBranch: !inGroup.every(isAvailable),
    grid: [...records.filter(isAvailable), ...records.filter((record) => !isAvailable(record))],
  };
}

export type GroupStock = ReturnType<typeof groupStockOf>;

/** Unlike the grid, this takes a missing record for stock. */
export function isCodAvailable(sku: SkuStock, branches: readonly LegacyBranch[]): boolean {
  const online = branches.find(isOnline);
  if (!online?.branch.shoppingMethod?.cod) return false;
  // A missing record yields undefined, which differs from 0 and so counts as stock, as null does.
  return stocksAt([online], sku)[0]?.stockRemaining !== 0;
}

const isMakassar = ({ branchPublicInitial }: BranchStock) => branchPublicInitial === BRANCH_MAKASSAR_INITIAL;

/**
 * Zero is tested first, so it wins over any status. Null with a status, such as a pre-order,
 * shares the "Remaining" id with plain numbers.
 */
function statusTestId({ stockStatus, stockRemaining }: BranchStock) {
  if (stockRemaining === 0) return 'txtBranchStockSold';
  return stockRemaining === null && !stockStatus ? 'txtBranchStockReady' : 'txtBranchStockRemaining';
}

/**
 * Text, colour and test id come from `shown`, which may be relabelled as a pre-order, while
 * isActive is judged on the untouched record. A Makassar cell at 0 is thus active when online has
 * stock, though it still reads as sold out.
 */
export function stockCellOf(record: BranchStock, { grid, isOnlineAvailable }: GroupStock) {
  const isEmptyBranch = record.stockRemaining === 0 && !record.stockStatus;
  const isRestocking = isEmptyBranch && record.isStockAvailableSoon;
  // The grid lists available records first, so `find` meets a Makassar pre-order point (null)
  // before the branch's own 0. An announced restock takes precedence over this.
  const isServedNearby =
    isEmptyBranch && !isRestocking && isMakassar(record) && grid.find(isMakassar)?.stockRemaining !== 0;
  const shown: BranchStock = isServedNearby
    ? { ...record, stockStatus: 'PRE_ORDER', stockRemaining: null }
    : record;
  const { text, color } = stockStatusOf(shown);
  return {
    text,
    color,
    testID: statusTestId(shown) + record.branchId,
    restockMonth:
      isRestocking && record.stockAvailableAt
        ? DateUtils.convertToMonthAndYear2(record.stockAvailableAt)
        : '',
    isActive: isAvailable(record) || isRestocking || (isMakassar(record) && isOnlineAvailable),
  };
}
