/*
 * Lets members store carts, list them, rename them and delete them. Requests name a product by its
 * legacy id and a cart by its numeric id, and the shop module does the changes for the member
 * found in the context. Carts are converted for output by toRestSavedCart, which builds its lines
 * with toRestLine.
 */
import { Router } from 'express';
import { shopperOf } from '../graphql/catalogueViews';
import { type Area, type Context, json } from '../http/area';
import { deleteSavedCart, renameSavedCart, type SavedCart, saveCart, savedCartsOf } from '../shop/savedCarts';
import { requireMember } from '../shop/tokens';
import { toRestItem, toRestStock } from './productRecords';

const PATH = '/v1.6/orders/saved-cart';
/**
 * Shared by the rename and delete answers, so it must stay unmodified.
 */
const DONE = { data: { success: true } };

/** Here `discount_price` is 0 without a discount. */
function toRestLine(context: Context, { sku, quantity }: SavedCart['lines'][number]) {
  // A line supplies just the SKU and quantity. Price and stock are worked out anew at each
  // reading, so an old cart shows the present price for the present shopper.
  const item = toRestItem(shopperOf(context), sku);
  // The override must follow the spread. If the item has price 200 and discount_price 200, the
  // line shows 0; with 150 it shows 150.
  return {
    ...item,
    discount_price: item.discount_price < item.price ? item.discount_price : 0,
    stock: toRestStock(context.shop, sku),
    Qty: quantity,
  };
}

/**
 * updatedAt is kept in seconds and is multiplied by 1000 because Date counts milliseconds.
 */
const toRestSavedCart = (context: Context, cart: SavedCart) => ({
  IDCart: cart.id,
  Name: cart.title,
  updatedAt: new Date(cart.updatedAt * 1000).toISOString(),
  items: cart.lines.map((line) => toRestLine(context, line)),
});

export const savedCartsArea: Area = {
  routes: Router()
    .get(
      PATH,
      json((_request, context) => ({
        data: savedCartsOf(context.shop, requireMember(context)).map((cart) =>
          toRestSavedCart(context, cart),
        ),
      })),
    )
    .post(
      PATH,
      json(({ body }, context) => {
        // Anything but an array counts as no items, so the mapping below cannot fail on a missing
        // body.
        const sent: { item_id?: unknown; qty?: unknown }[] = Array.isArray(body?.items) ? body.items : [];
        // The fields are untyped client input. Number accepts 2 as well as "2", while a missing
        // field reaches saveCart as NaN.
        const items = sent.map((item) => ({ legacyId: Number(item.item_id), quantity: Number(item.qty) }));
        const cart = saveCart(context.shop, requireMember(context), String(body?.title ?? ''), items);
        return { data: toRestSavedCart(context, cart) };
      }),
    )
    .patch(
      `${PATH}/:id`,
      json(({ params, body }, context) => {
        // A missing title is passed as empty text, because String(undefined) would otherwise
        // produce the word "undefined".
        renameSavedCart(context.shop, requireMember(context), Number(params.id), String(body?.title ?? ''));
        return DONE;
      }),
    )
    .delete(
      `${PATH}/:id`,
      json(({ params }, context) => {
        deleteSavedCart(context.shop, requireMember(context), Number(params.id));
        return DONE;
      }),
    ),
};
