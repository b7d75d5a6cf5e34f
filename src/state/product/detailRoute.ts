/*
 * Keeps a stack of opened product pages, so that stepping back can find the product of the page
 * below. Saving replaces the whole stack, and the caller appends the new entry. Loading drops the
 * top and offers the entry beneath it as `currentRoute`.
 */
import { createActions, typesOf, withData, withNothing } from '@/core/store/actions';
import type { RootState } from '@/core/store/RootState';
import { sliceReducer } from '@/core/store/sliceReducer';

interface DetailRoute {
  readonly screenId: string | undefined;
  readonly productId: number;
}

interface DetailRouteState {
  readonly data: null;
  /** The opened product pages, oldest first. */
  readonly routes: readonly DetailRoute[];
  /**
   * The page returned to, or null when the screen asked for was not the one below the top.
   */
  readonly currentRoute: DetailRoute | null;
}

const INITIAL_STATE: DetailRouteState = { data: null, routes: [], currentRoute: null };

declare module '@/core/store/RootState' {
  interface RootState {
    detailRoute: typeof INITIAL_STATE;
  }
}

export const DetailRouteActions = createActions({
  saveDetailRoute: withData<readonly DetailRoute[]>(),
  loadDetailRoute: withData<string>(),
  loadDetailRouteReset: withNothing,
});
/** @public */
export const DetailRouteTypes = typesOf(DetailRouteActions);

export const detailRouteReducer = sliceReducer(INITIAL_STATE, (on) => {
  on(DetailRouteActions.saveDetailRoute, (_state, { data }) => ({ routes: data }));
  // With routes a:7 and b:9, loading `a` leaves a:7 and makes it current. Loading another screen
  // id also drops b:9 but gives null, as does a stack of fewer than two entries.
  on(DetailRouteActions.loadDetailRoute, ({ routes }, { data: screenId }) => {
    const below = routes.at(-2);
    return { routes: routes.slice(0, -1), currentRoute: below?.screenId === screenId ? below : null };
  });
  on(DetailRouteActions.loadDetailRouteReset, () => INITIAL_STATE);
});

export const DetailRouteSelectors = {
  getRoute: (state: RootState) => state.detailRoute.routes,
};
