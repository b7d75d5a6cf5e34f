/*
 * Reduces the matching cart lines to a quantity, a weight and the price for one member type. The
 * result is memoised on the identity of the inputs.
 */
import { useMemo } from 'react';
import type { CurrentCartQuery } from '@/graphql/generated/operations';
import { MemberType } from '@/graphql/generated/schema';
import { toServerLines } from '@/state/cart/cart';
import type { ShippingWay } from '../shipping-method-screen/shippingWays';

interface Inputs {
  shippingType?: ShippingWay;
  cartItems?: CurrentCartQuery['currentCart']['items'];
  memberType?: MemberType;
}

/**
 * The cart lines that the way's first store lists. No screen shows them at present.
 * @public
 */
export function useShippingMethodItemsViewModel({
  shippingType,
  cartItems,
  memberType = MemberType.RetailOnline,
}: Inputs) {
  return useMemo(() => {
    // Further stores and options are not looked at. Without a SKU list no line matches and the
    // result is an empty array, whereas an absent cart gives undefined. A line that has no price
    // for the member type stays, with price undefined.
    const skuList = shippingType?.stores?.[0]?.options?.[0]?.skuList;
    return (
      cartItems &&
      toServerLines(cartItems)
        .filter(({ productSKU }) => skuList?.some(({ id }) => id === productSKU.id))
        .map(({ quantity, productSKU }) => ({
          quantity,
          weight: productSKU.product?.weight,
          price: productSKU.prices.find((price) => price.memberType === memberType),
        }))
    );
  }, [shippingType, cartItems, memberType]);
}
