import { createActions, typesOf, withPayload } from '@/core/store/actions';
import type { RootState } from '@/core/store/RootState';
import { sliceReducer } from '@/core/store/sliceReducer';

interface CartOwnerIdState {
  /** An empty list until the server has handed out an id. */
  readonly payload: string | readonly [] | null | undefined;
  readonly isFetching: boolean;
  readonly data: null;
}

const INITIAL_STATE: CartOwnerIdState = { payload: [], isFetching: false, data: null };

declare module '@/core/store/RootState' {
  interface RootState {
    cartOwnerId: typeof INITIAL_STATE;
  }
}

export const CartOwnerIdActions = createActions({
  cartOwnerIdResponse: withPayload<string | null | undefined>(),
});
/** @public */
export const CartOwnerIdTypes = typesOf(CartOwnerIdActions);

export const cartOwnerIdReducer = sliceReducer(INITIAL_STATE, (on) => {
  on(CartOwnerIdActions.cartOwnerIdResponse, (_state, { payload }) => ({ isFetching: false, payload }));
});

/** The value of the "Cart-Owner-Id" header, which is sent empty while no id is held. */
export function getCartOwnerId({ cartOwnerId }: RootState): string {
  return typeof cartOwnerId.payload === 'string' ? cartOwnerId.payload : '';
}
