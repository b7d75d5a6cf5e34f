/*
 * Lets a member keep named copies of a cart, up to a fixed number. Each shop has one shelf for all
 * its members, so the functions that rename or delete go through `requireOwn` to reach a cart.
 */
import { checkQuantity } from './carts';
import { findSkuByLegacyId } from './catalogue/products';
import type { Sku } from './catalogue/types';
import type { Member } from './members';
import { invalid, notFound } from './ShopError';
import { defineState, type Shop } from './shop';

const MAX_SAVED_CARTS = 10;

export interface SavedCart {
  readonly id: number;
  readonly memberId: number;
  readonly lines: readonly { sku: Sku; quantity: number }[];
  title: string;
  updatedAt: number;
}

/**
 * `lastId` is kept apart from the list, so the id of a deleted cart is not given out again.
 */
const shelf = defineState((): { lastId: number; carts: SavedCart[] } => ({ lastId: 0, carts: [] }));

function checkTitle(title: string): void {
  if (!title.trim()) throw invalid('Nama keranjang harus diisi.');
}

/** Newest first. */
export const savedCartsOf = (shop: Shop, member: Member) =>
  shelf(shop).carts.filter(({ memberId }) => memberId === member.id);

/**
 * A cart of another member is refused just like one that does not exist.
 */
function requireOwn(shop: Shop, member: Member, id: number): SavedCart {
  const cart = savedCartsOf(shop, member).find((each) => each.id === id);
  if (!cart) throw notFound('Keranjang tidak ditemukan.');
  return cart;
}

export function saveCart(
  shop: Shop,
  member: Member,
  title: string,
  items: readonly { legacyId: number; quantity: number }[],
): SavedCart {
  if (savedCartsOf(shop, member).length >= MAX_SAVED_CARTS) {
    throw invalid(`Jumlah maksimal cart yang disimpan adalah ${MAX_SAVED_CARTS} cart.`);
  }
  checkTitle(title);
  if (items.length === 0) throw invalid('Pilih produk yang akan disimpan.');
  // One unknown product or refused quantity stops the whole save. Nothing is stored and no id is
  // used up until all items have passed.
  const lines = items.map(({ legacyId, quantity }) => {
    const sku = findSkuByLegacyId(legacyId);
    if (!sku) throw invalid('Ada produk yang belum dapat disimpan.');
    checkQuantity(quantity);
    return { sku, quantity };
  });
  const cart = { id: ++shelf(shop).lastId, memberId: member.id, title, lines, updatedAt: shop.now() };
  shelf(shop).carts.unshift(cart);
  return cart;
}

export function renameSavedCart(shop: Shop, member: Member, id: number, title: string): void {
  const cart = requireOwn(shop, member, id);
  checkTitle(title);
  cart.title = title;
  // Only the time changes; the cart keeps its place in the list, which follows creation.
  cart.updatedAt = shop.now();
}

export function deleteSavedCart(shop: Shop, member: Member, id: number): void {
  const cart = requireOwn(shop, member, id);
  shelf(shop).carts = shelf(shop).carts.filter((other) => other !== cart);
}
