/*
 * Turns requested items into priced order lines and decides whether an outlet can supply them.
 * linesOf comes first, as the sums and checks work on its lines. Stock is judged through
 * sellableAt, so the checks and the figures offered to customers follow one rule. The checks
 * reserve nothing: they throw or return, and the stock stays as it was.
 */
import type { Branch } from '../branches';
import { checkQuantity } from '../carts';
import { priceOf } from '../catalogue/prices';
import { findSku } from '../catalogue/products';
import { quantityAt } from '../catalogue/stock';
import type { Member } from '../members';
import type { OrderLine } from '../orders/Order';
import { notFound, ShopError } from '../ShopError';
import type { Shop } from '../shop';
import { allowsDropship, type Outlet } from './outlets';

const MAX_DELIVERY_KG = 70;

type Items = readonly { id: string; quantity: number }[];

/** The requested items at the member's prices. */
export function linesOf(shop: Shop, member: Member, items: Items): OrderLine[] {
  // One unknown id or refused quantity fails the whole list, so a caller gets lines for all the
  // items or none.
  return items.map(({ id, quantity }) => {
    const sku = findSku(id);
    if (!sku) throw notFound('Produk tidak ditemukan.');
    checkQuantity(quantity);
    const { top, bottom } = priceOf(shop, sku, member.memberType);
    return { sku, quantity, price: { top, bottom } };
  });
}

export const subtotalOf = (lines: readonly OrderLine[]) =>
  lines.reduce((sum, { quantity, price }) => sum + quantity * price.bottom, 0);

/** Kilograms, to the gram. */
export const weightOf = (lines: readonly Pick<OrderLine, 'sku' | 'quantity'>[]) =>
  lines.reduce((grams, { sku, quantity }) => grams + Math.round(sku.product.weightKg * 1000) * quantity, 0) /
  1000;

/**
 * An inactive or coming SKU counts as 0 pieces even where the branch holds some, so canServe
 * refuses any quantity above 0.
 */
export const sellableAt = (shop: Shop, { sku }: OrderLine, branch: Branch) =>
  sku.isActive && !sku.isComingSoon ? quantityAt(shop, sku, branch) : 0;

export const canServe = (shop: Shop, line: OrderLine, branch: Branch) =>
  sellableAt(shop, line, branch) >= line.quantity;

export function checkStock(shop: Shop, lines: readonly OrderLine[], branch: Branch): void {
  if (lines.length === 0) throw new ShopError('CHECKOUT_EMPTY', 'Belum ada produk yang dipilih.');
  const short = lines.find((line) => !canServe(shop, line, branch));
  if (short) throw new ShopError('STOCK_NOT_ENOUGH', `Stok ${short.sku.product.name} tidak mencukupi.`);
}

/** Refuses what the outlet cannot hand over. It changes nothing. */
export function checkPurchase(
  shop: Shop,
  outlet: Outlet,
  lines: readonly OrderLine[],
  isDropship = false,
): void {
  checkStock(shop, lines, outlet.stockBranch);
  if (isDropship && !allowsDropship(outlet))
    throw new ShopError('CHECKOUT_DROPSHIP_NOT_ALLOWED', 'Toko ini tidak melayani dropship.');
  // Collected goods have no weight limit. Exactly 70 kg still passes, and weightOf adds whole
  // grams, so rounding drift cannot push a basket over the edge.
  if (outlet.way !== 'PICKUP' && weightOf(lines) > MAX_DELIVERY_KG)
    throw new ShopError('CHECKOUT_TOTAL_WEIGHT', `Berat pembelian melebihi ${MAX_DELIVERY_KG} kg.`);
}
