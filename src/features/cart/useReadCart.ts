import { store } from '@/core/store/storeHandle';
import { useOperation } from '@/core/view-model/useOperation';
import { CurrentCartDocument, type CurrentCartQuery } from '@/graphql/generated/operations';
import { CartActionsOld } from '@/state/cart/cartOld';
import type { Quantities } from '@/state/cart/legacyCartLines';
import { cartRead } from './cartOwner';

type Items = CurrentCartQuery['currentCart']['items'];

export function quantitiesOf(items: Items): Quantities {
  return Object.fromEntries(items.map(({ productSKU, quantity }) => [productSKU?.id ?? '', quantity ?? 0]));
}

/** Lines of the old local cart may have arrived although their answer was lost, or came to an earlier process. */
export function dropArrivedLines(items: Items): void {
  const skuIds = Object.keys(store.getState().cartOld.sent);
  if (skuIds.length === 0) return;
  const none = Object.fromEntries(skuIds.map((skuId) => [skuId, 0]));
  store.dispatch(CartActionsOld.oldCartArrived({ ...none, ...quantitiesOf(items) }));
}

/** For deciding by what the shop's cart holds now. */
export function useReadCart() {
  const [read] = useOperation(CurrentCartDocument, { ...cartRead, isOneOff: true });
  return read;
}
