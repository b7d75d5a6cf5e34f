/*
 * Checks how stock per branch becomes buying flags, an ordered grid, the look of a cell and the
 * cash-on-delivery answer. A fixed branch list and a SKU builder feed the functions, so a row
 * mostly states remaining stock by branch code. The cell cases run groupStockOf first, because
 * stockCellOf reads the grid and the online flag from its result.
 */
import type { StockBranchRecord } from '@/core/branch/branchGroups';
import type { Sku } from '../pageTypes';
import { groupStockOf, isCodAvailable, stockCellOf } from './groupStock';

const BRANCHES = (
  [
    [1, 'JKP', 'jabodetabek'],
    [2, 'Online', 'jabodetabek'],
    [3, 'BDG', 'bandung'],
    [4, 'CMH', 'bandung'],
    [5, 'MKS', 'makassar'],
  ] as const
).map(
  ([id, code, groupId]) =>
    ({ id, branch: { id: code, groupId, shoppingMethod: { cod: true } } }) as StockBranchRecord,
);

/**
 * A code left out of `left` gives no record at all, which is a different case from a stock of 0 or
 * null.
 */
const skuWith = (left: Record<string, number | null>, stores: object[] = [], more: object = {}) =>
  ({
    stores,
    stocks: Object.entries(left).map(([code, stockRemaining]) => ({
      branchId: code,
      branchPublicInitial: code,
      stockRemaining,
      ...more,
    })),
  }) as Sku;

/**
 * Shares its initial with the MKS branch but not its branchId, so it can turn that branch's empty
 * cell into a pre-order while the cell test still filters it out of the grid.
 */
const PRE_ORDER_POINT = { stockBranchId: 'P', initial: 'MKS', stockType: 'PRE_ORDER' };
const SOLD_OUT_POINT = { stockBranchId: 'S', initial: 'S', stockType: 'SOLD_OUT' };

// In the first row CMH (2) and the unlimited P lead, then Online, BDG and S keep their relative
// order. In the last, JKP's 5 is outside Bandung and not online, so nothing can be bought.
test.each([
  [
    { Online: 0, BDG: 0, CMH: 2 },
    { canBuy: true, hasSoldOutBranch: true },
    ['CMH', 'P', 'Online', 'BDG', 'S'],
  ],
  [{ Online: null, BDG: -1 }, { canBuy: true, isGroupAvailable: false }, ['Online', 'P', 'BDG', 'S']],
  [{ JKP: 5 }, { canBuy: false, hasSoldOutBranch: false }, ['P', 'S']],
])('Bandung with %j', (left, flags, order) => {
  const stock = groupStockOf(skuWith(left, [SOLD_OUT_POINT, PRE_ORDER_POINT]), BRANCHES, 'bandung');
  expect(stock).toMatchObject(flags);
  expect(stock.grid.map(({ branchId }) => branchId)).toEqual(order);
});

test.each([
  [skuWith({ MKS: null }), { text: 'Tersedia', testID: 'txtBranchStockReadyMKS', isActive: true }],
  [skuWith({ MKS: 3 }), { text: 'Sisa 3', testID: 'txtBranchStockRemainingMKS', isActive: true }],
  [skuWith({ MKS: 0 }), { text: 'Habis', testID: 'txtBranchStockSoldMKS', isActive: false }],
  [skuWith({ MKS: 0, Online: 1 }), { text: 'Habis', isActive: true }],
  [skuWith({ MKS: 0 }, [PRE_ORDER_POINT]), { text: 'Pre-Order', testID: 'txtBranchStockRemainingMKS' }],
  [
    skuWith({ MKS: 0 }, [], { isStockAvailableSoon: true, stockAvailableAt: Date.UTC(2030, 7, 15) / 1000 }),
    { text: 'On Restock', restockMonth: 'Aug 2030', isActive: true },
  ],
])('the Makassar cell, case %#', (sku, cell) => {
  const stock = groupStockOf(sku, BRANCHES, 'makassar');
  const cells = stock.grid
    .filter(({ branchId }) => branchId === 'MKS')
    .map((each) => stockCellOf(each, stock));
  expect(cells).toMatchObject([cell]);
});

test.each([
  [{ Online: 0, JKP: 5 }, false],
  [{ Online: null }, true],
  [{}, true],
])('cash on delivery with %j is %s', (left, expected) => {
  expect(isCodAvailable(skuWith(left), BRANCHES)).toBe(expected);
});
