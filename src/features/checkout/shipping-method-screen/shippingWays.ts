import type { CheckoutTypeFragment, GetCheckoutOptionsMutation } from '@/graphql/generated/operations';
import type { SkuLineInput } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import type { FeeBand, SelectedItem, StoreOption } from '@/navigation/params/checkout';
import type { CartMirrorLine } from '@/state/cart/cart';

/** The names of the two stores that the server does not send. */
export enum ShippingMethodViewType {
  SELF_REQUEST = 'Self Request',
  COD_FEE = 'COD Fee',
}

export interface ListedStore {
  name: string;
  warning?: string | null;
  options?: Partial<StoreOption>[];
}

/** It has no `type` when the answer lacks that way. */
export interface ShippingWay extends Partial<Omit<CheckoutTypeFragment, 'stores'>> {
  stores?: ListedStore[];
}

const withStore = (way: ShippingWay | null | undefined, store: ListedStore): ShippingWay => ({
  ...way,
  stores: way?.stores && [...way.stores, store],
});

export function toShippingWays(
  answer: Partial<GetCheckoutOptionsMutation['getCheckoutOptions']> = {},
): ShippingWay[] {
  const { online, pickup, cod, selfRequestType } = answer;
  const selfRequest = {
    isEnabled: selfRequestType === 'STOCK',
    disabledText: selfRequestType === 'SOLD_OUT' ? translate('shipping_method.stock.unavailable') : null,
  };
  return [
    online,
    selfRequestType === 'HIDE'
      ? pickup
      : withStore(pickup, { name: ShippingMethodViewType.SELF_REQUEST, options: [selfRequest] }),
    withStore(cod, { name: ShippingMethodViewType.COD_FEE, options: cod?.stores?.[0]?.options }),
  ].flatMap((way) => way ?? []);
}

/** As many of each as the cart holds by now. */
export const toRequestItems = (
  selected: readonly SelectedItem[] = [],
  cart: readonly CartMirrorLine[],
): SkuLineInput[] =>
  selected.flatMap(({ skuID, qty }) => {
    const quantity = cart.find(({ productSKU }) => productSKU.id === skuID)?.quantity ?? qty;
    return skuID && quantity ? [{ id: skuID, quantity }] : [];
  });

export const shownOption = ({ options }: ListedStore) =>
  options?.find(({ isSelected }) => isSelected) ?? options?.[0];

/** What the option can serve. It names no quantities, so they are worked out from the weights where there are any. */
export function totalsOf(option: Partial<StoreOption> | undefined, requested: readonly SkuLineInput[] = []) {
  const totals = { count: 0, weight: 0, price: 0 };
  let isPriced = true;
  for (const { id, isEnabled, weight, totalWeight, subtotal } of option?.skuList ?? []) {
    if (!isEnabled) continue;
    totals.count += weight
      ? (totalWeight ?? 0) / weight
      : (requested.find((item) => item.id === id)?.quantity ?? 0);
    totals.weight += totalWeight ?? 0;
    totals.price += subtotal ?? 0;
    isPriced &&= typeof subtotal === 'number';
  }
  return { ...totals, count: Math.round(totals.count), price: isPriced ? totals.price : undefined };
}

/** A weight equal to a band's maximum falls into the next band. */
export function codBandOf({ options }: ListedStore, bands: readonly FeeBand[]): FeeBand | undefined {
  const { weight } = totalsOf(options?.find(({ isEnabled }) => isEnabled) ?? options?.[0]);
  return weight > 0 ? bands.find((band) => (band.weight?.max ?? 0) > weight) : undefined;
}
