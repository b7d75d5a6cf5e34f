/*
 * Keeps a stack of product list routes in the `productListRoute` state. A push adds an entry at
 * the end, and a pop moves the last one into `route`, where the sender can read it afterwards.
 */
import { createActions, typesOf, withData, withNothing } from '@/core/store/actions';
import { sliceReducer } from '@/core/store/sliceReducer';

interface ProductListRouteState {
  readonly data: null;
  readonly routes: readonly unknown[];
  /** The entry that the last pop removed. */
  readonly route: unknown;
}

const INITIAL_STATE: ProductListRouteState = { data: null, routes: [], route: null };

declare module '@/core/store/RootState' {
  interface RootState {
    productListRoute: typeof INITIAL_STATE;
  }
}

/** @public */
export const ProductListRouteActions = createActions({
  pushProductListRoute: withData<unknown>(),
  popProductListRoute: withNothing,
});
/** @public */
export const ProductListRouteTypes = typesOf(ProductListRouteActions);

export const productListRouteReducer = sliceReducer(INITIAL_STATE, (on) => {
  on(ProductListRouteActions.pushProductListRoute, ({ routes }, { data }) => ({ routes: [...routes, data] }));
  // Popping from a, b leaves a in `routes` and b in `route`. On an empty stack `routes` stays
  // empty and `route` becomes undefined, not the null it starts with.
  on(ProductListRouteActions.popProductListRoute, ({ routes }) => ({
    routes: routes.slice(0, -1),
    route: routes.at(-1),
  }));
});
