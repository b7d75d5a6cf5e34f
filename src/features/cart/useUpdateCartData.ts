import { store } from '@/core/store/storeHandle';
import { CartActions } from '@/state/cart/cart';
import { type CartLineChange, withChange } from './mirrorLines';

function update(change: CartLineChange | readonly CartLineChange[]): void {
  const lines = [change].flat().reduce(withChange, store.getState().cart.payload);
  store.dispatch(CartActions.cartResponse(lines));
}

/** Edits the mirror only. The next merge keeps `selected` and `enabled`, but takes the server's quantity. */
export const useUpdateCartData = () => update;
