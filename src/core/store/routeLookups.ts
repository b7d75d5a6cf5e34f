import type { NavRoute } from './nav';

/** The whole navigation state, or any route inside it. */
type NavNode = Partial<Pick<NavRoute, 'routeName' | 'index' | 'routes'>>;
type RoutePredicate = (routeName: string) => boolean;

const accepts = (node: NavNode, predicate?: RoutePredicate) =>
  node.routeName !== undefined && predicate?.(node.routeName) === true;

const topFirst = (node: NavNode) => [...(node.routes ?? [])].reverse();

export function getCurrentRouteFromState(state: NavNode | null | undefined): NavRoute | undefined {
  const route = state?.index === undefined ? undefined : state.routes?.[state.index];
  return route?.index !== undefined && route.routes ? getCurrentRouteFromState(route) : route;
}

/** The topmost child that is or contains a wanted route: the child itself, not the deeper match. */
export function findRouteFromState(state: NavNode, predicate?: RoutePredicate): NavNode | undefined {
  if (accepts(state, predicate)) return state;
  return topFirst(state).find((route) => findRouteFromState(route, predicate));
}

/** How many routes lie above the topmost wanted one; -1 when there is none. */
export function calculatePopCount(state: NavNode, predicate: RoutePredicate): number {
  return topFirst(state).findIndex(
    (route) => accepts(state, predicate) || findRouteFromState(route, predicate),
  );
}
