import { useAppSelector } from '@/core/store/hooks';
import { countCartTotalQty } from './cartRules';

/** The pieces in the server cart and in the old local cart together. */
export function useCartCount(): number {
  return useAppSelector(
    ({ cart, cartOld }) => countCartTotalQty(cart.payload) + countCartTotalQty(cartOld.payload),
  );
}
