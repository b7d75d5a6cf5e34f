/*
 * Keeps carts for members, by member id, and for guests, by an owner id that the client sends
 * back. `openCart` finds or makes the right one and moves a guest's goods into the member's cart.
 * Additions go through `put`, which keeps one line per SKU, after `checkQuantity` has passed the
 * amount. The functions change the stored cart in place, so a cart once fetched shows later
 * changes.
 */
import { randomUUID } from 'node:crypto';
import { findSku } from './catalogue/products';
import type { Sku } from './catalogue/types';
import { demoMemberId, type Member, type MemberKey } from './members';
import { notFound, ShopError } from './ShopError';
import { defineState, type Shop } from './shop';

const MAX_QUANTITY = 9999;

export interface CartLine {
  readonly id: string;
  readonly sku: Sku;
  quantity: number;
}

/**
 * `lines` can be replaced as a whole, as `removeFromCart` does, so hold on to the cart and not to
 * its array.
 */
export interface Cart {
  readonly id: string;
  lines: CartLine[];
}

interface Item {
  skuId: string;
  quantity: number;
}

const newCart = (): Cart => ({ id: randomUUID(), lines: [] });

const carts = defineState(() => ({
  byMember: new Map<number, Cart>(),
  byOwnerId: new Map<string, Cart>(),
  /** The cart of the phone that called last, or the one that the first phone will be handed. */
  latestGuest: newCart(),
}));

/**
 * Looking is enough to create: a member without a cart gets an empty one that is stored at once,
 * so later calls return the same object.
 */
function cartOfMemberId(shop: Shop, memberId: number): Cart {
  const { byMember } = carts(shop);
  const cart = byMember.get(memberId) ?? newCart();
  byMember.set(memberId, cart);
  return cart;
}

export const memberCart = (shop: Shop, member: Member) => cartOfMemberId(shop, member.id);

function guestCart(shop: Shop, ownerId: string): Cart {
  const state = carts(shop);
  // The first owner id ever seen receives the waiting cart, which `fillCart` may have filled
  // before any request came. Later unknown ids start with an empty one.
  const cart = state.byOwnerId.get(ownerId) ?? (state.byOwnerId.size === 0 ? state.latestGuest : newCart());
  state.byOwnerId.set(ownerId, cart);
  state.latestGuest = cart;
  return cart;
}

/**
 * A member's cart takes over what the phone collected as a guest. The owner id survives logout,
 * so it only ever names a guest's cart.
 */
export function openCart(shop: Shop, member: Member | undefined, sentOwnerId: string | undefined) {
  // An empty owner id counts as none and is replaced by a fresh one, which the caller has to pass
  // back to the client for the cart to be found again.
  const ownerId = sentOwnerId || randomUUID();
  const guest = guestCart(shop, ownerId);
  if (!member) return { cart: guest, ownerId };

  const cart = memberCart(shop, member);
  // `splice(0)` empties the guest's cart while handing over its lines, so opening the cart again
  // adds nothing twice.
  for (const { sku, quantity } of guest.lines.splice(0)) put(cart, sku, quantity);
  return { cart, ownerId };
}

const lineOf = (cart: Cart, skuId: string) => cart.lines.find(({ sku }) => sku.id === skuId);

/**
 * A sum above the limit is capped silently: 9998 and 5 make 9999. A new line takes the quantity as
 * it is, so it must have been checked before.
 */
function put(cart: Cart, sku: Sku, quantity: number): void {
  const line = lineOf(cart, sku.id);
  if (line) line.quantity = Math.min(line.quantity + quantity, MAX_QUANTITY);
  else cart.lines.push({ id: randomUUID(), sku, quantity });
}

/**
 * Both ends are allowed. Zero, negative numbers, fractions and NaN are refused.
 */
export function checkQuantity(quantity: number): void {
  if (Number.isInteger(quantity) && quantity >= 1 && quantity <= MAX_QUANTITY) return;
  throw new ShopError('CART_INVALID_QUANTITY', `Jumlah harus antara 1 dan ${MAX_QUANTITY}.`, { status: 422 });
}

/** All or nothing. Stock is not looked at before checkout. */
export function addToCart(cart: Cart, items: readonly Item[]): void {
  // All items are looked up and checked before the first is put in, so a bad one at the end leaves
  // the cart unchanged. The same SKU twice in `items` adds up in one line.
  const checked = items.map(({ skuId, quantity }) => {
    const sku = findSku(skuId);
    if (!sku) throw notFound('Produk tidak ditemukan.');
    checkQuantity(quantity);
    return { sku, quantity };
  });
  for (const { sku, quantity } of checked) put(cart, sku, quantity);
}

export function changeQuantity(cart: Cart, { skuId, quantity }: Item): void {
  const line = lineOf(cart, skuId);
  if (!line) throw notFound('Produk tidak ada di keranjang.');
  checkQuantity(quantity);
  // Sets the quantity instead of adding to it. Zero has been refused above; removing a line is the
  // job of `removeFromCart`.
  line.quantity = quantity;
}

/**
 * Ids that are not in the cart are ignored.
 */
export function removeFromCart(cart: Cart, skuIds: readonly string[]): void {
  cart.lines = cart.lines.filter(({ sku }) => !skuIds.includes(sku.id));
}

type Customer = MemberKey | 'guest';

/**
 * "guest" means whichever guest cart was opened last, so a test with several phones sees only the
 * latest.
 */
const cartOfCustomer = (shop: Shop, who: Customer) =>
  who === 'guest' ? carts(shop).latestGuest : cartOfMemberId(shop, demoMemberId(who));

/** For tests: adds quantities by SKU id, before or after the application has started. */
export function fillCart(shop: Shop, who: Customer, quantities: Record<string, number>): void {
  const items = Object.entries(quantities).map(([skuId, quantity]) => ({ skuId, quantity }));
  addToCart(cartOfCustomer(shop, who), items);
}

/** For tests: quantities by SKU id. */
export const cartContents = (shop: Shop, who: Customer): Record<string, number> =>
  Object.fromEntries(cartOfCustomer(shop, who).lines.map(({ sku, quantity }) => [sku.id, quantity]));
