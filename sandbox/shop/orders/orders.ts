import dayjs from 'dayjs';
import type { Member } from '../members';
import { notFound } from '../ShopError';
import { defineState, type Shop } from '../shop';
import { buildOrder, statusOf } from './lifecycle';
import type { Order, OrderDraft, OrderType } from './Order';
import { seedOrders } from './samples';

/** Every member's orders, oldest first. */
export const allOrders = defineState(seedOrders);

/** Stock, cart and deposit balance are the caller's to change. */
export function createOrder(shop: Shop, draft: OrderDraft): Order {
  const order = buildOrder(draft, allOrders(shop).length, shop.now());
  allOrders(shop).push(order);
  return order;
}

/** Newest first. */
export const ordersOf = (shop: Shop, member: Member) =>
  allOrders(shop)
    .filter((order) => order.memberId === member.id)
    .reverse();

function found(order: Order | undefined): Order {
  if (!order) throw notFound('Pesanan tidak ditemukan.');
  return order;
}

/** Whoever owns it: for the shop's own use and for tests. */
export const orderByCode = (shop: Shop, code: string) =>
  found(allOrders(shop).find((order) => order.code === code));

/** Another member's order counts as missing. */
export const requireOrder = (shop: Shop, member: Member, code: string) =>
  found(ordersOf(shop, member).find((order) => order.code === code));

export const requireOrderByLegacyId = (shop: Shop, member: Member, legacyId: number) =>
  found(ordersOf(shop, member).find((order) => order.legacyId === legacyId));

interface OrderSearch {
  /** A part of the order's code, or of a line's SKU code or name. */
  code?: string | null;
  typeId?: OrderType | null;
  statusId?: string | null;
  /** YYYY-MM-DD, both inclusive. */
  start?: string | null;
  end?: string | null;
}

export function searchOrders(shop: Shop, member: Member, search: OrderSearch): Order[] {
  const { typeId, statusId, start, end } = search;
  const wanted = search.code?.trim().toLowerCase() ?? '';
  return ordersOf(shop, member).filter((order) => {
    const day = dayjs.unix(order.createdAt).format('YYYY-MM-DD');
    const names = [order.code, ...order.lines.flatMap(({ sku }) => [sku.id, sku.product.name])];
    return (
      names.some((name) => name.toLowerCase().includes(wanted)) &&
      (!typeId || order.type === typeId) &&
      (!statusId || statusOf(order) === statusId) &&
      (!start || day >= start) &&
      (!end || day <= end)
    );
  });
}
