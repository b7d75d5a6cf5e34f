import type { NavigationState, PartialState } from '@react-navigation/native';
import type { NavRoute, NavState } from '@/core/store/nav';

type AnyState = NavigationState | PartialState<NavigationState>;

function mirrorRoutes({ index = 0, routes }: AnyState): { index: number; routes: NavRoute[] } {
  return {
    index,
    routes: routes.map(({ name, key = name, params, state }) => ({
      key,
      routeName: name,
      ...(params && { params }),
      ...(state && mirrorRoutes(state)),
    })),
  };
}

/** The navigator's state in the shape that the store's `nav` slice keeps. */
export function toNavState(state: NavigationState, isTransitioning: boolean): NavState {
  return { key: state.key, isTransitioning, ...mirrorRoutes(state) };
}
