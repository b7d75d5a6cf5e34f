/*
 * Answers how many pieces of a SKU a branch holds and turns that count into what customers are
 * told. A count is first derived from the SKU and the branch; once a change is stored in the
 * shop's map, that value replaces it. Reading goes through quantityAt and writing through
 * setQuantity, and both build the same key.
 */
import { type Branch, ONLINE_BRANCH } from '../branches';
import { ShopError } from '../ShopError';
import { defineState, type Shop } from '../shop';
import { DAY, roll, seededAt } from './seed';
import type { Sku } from './types';

/** Customers are told the count only up to this many pieces. */
const FEW = 10;
const USUAL_QUANTITIES = [0, 0, 3, 7, 25, 40, 60, 120];

export type StockState = 'AVAILABLE' | 'REMAINING' | 'PRE_ORDER' | 'RESTOCK' | 'SOLD_OUT';

const changedQuantities = defineState(() => new Map<string, number>());

const keyOf = (sku: Sku, branch: Branch) => `${sku.id} ${branch.id}`;

function seededQuantity(sku: Sku, branch: Branch): number {
  if (sku.stock) return sku.stock[branch.publicInitial] ?? sku.stock.elsewhere;
  const quantity = USUAL_QUANTITIES[roll(keyOf(sku, branch), USUAL_QUANTITIES.length)] ?? 0;
  // The online branch never draws an empty shelf: a drawn 0 becomes 8 pieces and a drawn 25
  // becomes 58. Elsewhere a drawn 0 stays 0.
  return branch === ONLINE_BRANCH ? 8 + quantity * 2 : quantity;
}

/**
 * A stored 0 must count as sold out, so ?? is used: it falls back to the seeded quantity only when
 * nothing is stored.
 */
export const quantityAt = (shop: Shop, sku: Sku, branch: Branch) =>
  changedQuantities(shop).get(keyOf(sku, branch)) ?? seededQuantity(sku, branch);

export function setQuantity(shop: Shop, sku: Sku, branch: Branch, quantity: number): void {
  changedQuantities(shop).set(keyOf(sku, branch), quantity);
}

export function takeStock(shop: Shop, sku: Sku, branch: Branch, quantity: number): void {
  const left = quantityAt(shop, sku, branch) - quantity;
  // Throws before anything is written, so a refusal leaves the count alone. Taking the last piece
  // passes and stores 0.
  if (left < 0) throw new ShopError('STOCK_NOT_ENOUGH', `Stok ${sku.product.name} tidak mencukupi.`);
  setQuantity(shop, sku, branch, left);
}

export const isInStock = (shop: Shop, sku: Sku, branches: readonly Branch[]) =>
  branches.some((branch) => quantityAt(shop, sku, branch) > 0);

/** Null when there is plenty. */
export function shownQuantityAt(shop: Shop, sku: Sku, branch: Branch): number | null {
  const quantity = quantityAt(shop, sku, branch);
  return quantity > FEW ? null : quantity;
}

export const restockDateOf = (shop: Shop, sku: Sku) =>
  sku.restockInDays === null ? null : seededAt(shop) + sku.restockInDays * DAY;

export function stockStateAt(shop: Shop, sku: Sku, branch: Branch): StockState {
  const quantity = quantityAt(shop, sku, branch);
  if (quantity > 0) return quantity > FEW ? 'AVAILABLE' : 'REMAINING';
  // Makassar orders from the warehouse whatever it lacks.
  if (branch.groupId === 'makassar' && isInStock(shop, sku, [ONLINE_BRANCH])) return 'PRE_ORDER';
  return sku.restockInDays === null ? 'SOLD_OUT' : 'RESTOCK';
}
