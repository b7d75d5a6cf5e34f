/*
 * Serves the cart's read and its three writes through one function, so that each of them answers
 * with the whole cart. A write differs only in the change it passes along.
 */
import type {
  MutationAddItemsToCartArgs,
  MutationDeleteItemsFromCartArgs,
  MutationUpdateItemFromCartArgs,
} from '../../src/graphql/generated/schema';
import type { Area, Context } from '../http/area';
import { addToCart, type Cart, changeQuantity, openCart, removeFromCart } from '../shop/carts';
import { priceOf } from '../shop/catalogue/prices';
import { shopperOf, toProductSku } from './catalogueViews';

/** The caller's cart after `change`. */
function answer(context: Context, change?: (cart: Cart) => void) {
  const shopper = shopperOf(context);
  const { shop, member } = shopper;
  // The cart is found from the member and the owner id in the header, and the answer names the
  // owner id again.
  const { cart, ownerId } = openCart(shop, member, context.header('cart-owner-id'));
  // Must run before the answer is built, so that lines and totals include the change.
  change?.(cart);
  return {
    id: cart.id,
    cartOwnerId: ownerId,
    items: cart.lines.map(({ id, sku, quantity }) => ({
      id,
      quantity,
      // A function, so the product is built when it is called and not with the cart.
      productSKU: () => toProductSku(shopper, sku),
    })),
    total: cart.lines.reduce(
      (sum, { sku, quantity }) => sum + quantity * priceOf(shop, sku, member?.memberType).bottom,
      0,
    ),
    totalQuantity: cart.lines.reduce((sum, { quantity }) => sum + quantity, 0),
  };
}

export const cartArea: Area = {
  resolvers: {
    currentCart: (_args: unknown, context) => answer(context),
    addItemsToCart: ({ requestBody }: MutationAddItemsToCartArgs, context) => {
      const items = requestBody.map(({ productSKU, quantity }) => ({ skuId: productSKU.id, quantity }));
      return answer(context, (cart) => addToCart(cart, items));
    },
    // A missing quantity is passed on as 0.
    updateItemFromCart: ({ productId, requestBody }: MutationUpdateItemFromCartArgs, context) =>
      answer(context, (cart) =>
        changeQuantity(cart, { skuId: productId, quantity: requestBody?.quantity ?? 0 }),
      ),
    // The ids come as one text: "a,b" removes two products, and none given removes nothing.
    deleteItemsFromCart: ({ productIds }: MutationDeleteItemsFromCartArgs, context) =>
      answer(context, (cart) => removeFromCart(cart, productIds?.split(',') ?? [])),
  },
};
