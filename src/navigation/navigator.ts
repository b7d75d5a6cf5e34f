import { createNavigationContainerRef, type NavigationState } from '@react-navigation/native';
import type { Destination, RouteParams } from './routes';
import { applyAction, type StackAction } from './stackRules';

export const navigationRef = createNavigationContainerRef<RouteParams>();

const waiting: StackAction[] = [];

/** The keys of the routes under `useHoldRoute`. An action that would close one of them is dropped. */
export const heldRoutes = new Set<string | undefined>();

const countHeld = (routes: NavigationState['routes']) =>
  routes.filter(({ key }) => heldRoutes.has(key)).length;

function currentState(): NavigationState | undefined {
  if (!navigationRef.isReady()) return undefined;
  // The stored state already holds this tick's earlier actions, but is only complete after the first of them.
  const stored: NavigationState | undefined = navigationRef.getState();
  return stored?.stale === false ? stored : navigationRef.getRootState();
}

export const isAnyRouteHeld = () => countHeld(currentState()?.routes ?? []) > 0;

export function flushWaitingActions(): void {
  for (let state = currentState(); state; state = currentState()) {
    const action = waiting.shift();
    if (!action) return;
    const routes = applyAction(state.routes, action);
    if (routes === state.routes || countHeld(routes) < countHeld(state.routes)) continue;
    navigationRef.resetRoot({ ...state, routes, index: routes.length - 1 });
  }
}

function perform(action: StackAction): void {
  waiting.push(action);
  flushWaitingActions();
}

/** The navigation actions as asked by the route with that key. */
export const actionsOf = (caller?: string) => ({
  /** Goes back to the route and merges its parameters when it is in the stack already. Takes tab names too. */
  navigate: (...[name, params]: Destination) => perform({ type: 'navigate', name, params }),
  push: (...[name, params]: Destination) => perform({ type: 'push', name, params }),
  /** Replaces the caller's route, even a buried one. */
  replace: (...[name, params]: Destination) => perform({ type: 'replace', name, params, caller }),
  /** Leaves this one route in the stack. */
  reset: (...[name, params]: Destination) => perform({ type: 'reset', name, params }),
  /** Removes the caller's route and all above it; does nothing once that route is gone. */
  goBack: () => perform({ type: 'goBack', caller }),
  /** Removes the routes between the caller's and the lower one with that key, so that any way back leads there. */
  closeBetween: (target: string) => perform({ type: 'closeBetween', target, caller }),
  /** Opens the route right above the one with that key, and closes all others above that. */
  openAbove(target: string, ...[name, params]: Destination) {
    perform({ type: 'push', name, params });
    perform({ type: 'closeBetween', target });
  },
  pop: (count = 1) => perform({ type: 'pop', count }),
});

/** For code outside any screen. It acts as the top route. */
export const navigator = actionsOf();
