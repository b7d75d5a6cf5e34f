import { type Action, createAction } from '@reduxjs/toolkit';

export interface NavRoute {
  key: string;
  routeName: string;
  params?: object;
  /** With `routes`, only on a route that is itself a navigator. */
  index?: number;
  routes?: NavRoute[];
}

export interface NavState {
  key?: string;
  index: number;
  routes: NavRoute[];
  isTransitioning: boolean;
}

declare module '@/core/store/RootState' {
  interface RootState {
    nav: NavState;
  }
}

const INITIAL_STATE: NavState = {
  key: 'StackRouterRoot',
  isTransitioning: false,
  index: 0,
  routes: [{ index: 0, routeName: 'OnboardingScreen', key: 'id-1696237413350-3' }],
};

export const updateStateNavigation = createAction<NavState>('UPDATE_STATE_NAVIGATION');

// Not frozen like the other slices: the parameters in it still belong to the navigator.
export function navReducer(state: NavState = INITIAL_STATE, action: Action): NavState {
  return updateStateNavigation.match(action) ? action.payload : state;
}
