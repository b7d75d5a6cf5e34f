import { useAppSelector } from '@/core/store/hooks';
import { getCartOwnerId } from '@/state/cart/cartOwnerId';

/** The context of every cart operation. */
export function useCartContext() {
  return { headers: { 'Cart-Owner-Id': useAppSelector(getCartOwnerId) } };
}
