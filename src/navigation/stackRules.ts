import { CommonActions, type NavigationState, TabRouter } from '@react-navigation/native';
import { type RouteName, TAB_NAMES, type TabName } from './routes';

type Route = NavigationState['routes'][number];
type TabState = ReturnType<typeof tabRouter.getInitialState>;

/** `caller` is the key of the route that asks; without one, the top route asks. */
export type StackAction =
  | { type: 'navigate' | 'push' | 'reset'; name: RouteName; params?: object }
  | { type: 'replace'; name: RouteName; params?: object; caller?: string }
  | { type: 'goBack'; caller?: string }
  | { type: 'closeBetween'; target: string; caller?: string }
  | { type: 'pop'; count: number };

const TABS_ROUTE = 'TabBarScreen';
/** These load their content or use a link's code only when they mount, so going back to a buried one would not do. */
const OPENED_ANEW: RouteName[] = [
  'CheckoutScreen',
  'ConfirmPaymentScreen',
  'DeleteAccountConfirmScreen',
  'EditProfileScreen',
  'EmailVerificationScreen',
  'WatchListScreen',
];
/** These serve the screen that opens them, so going back to a buried one would close their opener. */
const OPENED_ON_TOP: RouteName[] = [
  'AddressScreen',
  'CustomerServiceScreen',
  'DepositPinSetupScreen',
  'PinPointAddressScreen',
  'PurchaseHistoryDetailStatusScreen',
  'QrPickupScreen',
  'SearchRegionScreen',
  'SelectAddressScreen',
  'SelectPostalCodeScreen',
  'VerifyPhoneNumberScreen',
  'WebViewScreen',
];
/** Products that lead to products pile up screens, and each one slows the next. */
const MOST_ROUTES = 15;
const TAB_OPTIONS = { routeNames: [...TAB_NAMES], routeParamList: {}, routeGetIdList: {} };
const tabRouter = TabRouter({ backBehavior: 'initialRoute' });

let routesMade = 0;

const isTab = (name: string | undefined): name is TabName => TAB_NAMES.some((tab) => tab === name);
const stackNameOf = (name: RouteName) => (isTab(name) ? TABS_ROUTE : name);

// The tabs' state is made here, not by their navigator, so that a tab can be chosen before the navigator mounts.
function initialTabs(): TabState {
  const state = tabRouter.getInitialState(TAB_OPTIONS);
  return {
    ...state,
    routes: state.routes.map((route) => ({ ...route, key: route.name })),
    history: [{ type: 'route', key: TAB_NAMES[0] }],
  };
}

function open(route: Route, name: RouteName, params?: object): Route {
  if (!isTab(name)) return params ? { ...route, params: { ...route.params, ...params } } : route;
  const action = CommonActions.navigate(name, params, { merge: true });
  const state = tabRouter.getStateForAction(route.state as TabState, action, TAB_OPTIONS);
  return { ...route, state: state ?? route.state };
}

export function createRoute(name: RouteName, params?: object): Route {
  const stackName = stackNameOf(name);
  routesMade += 1;
  const route = { key: `${stackName}-${routesMade}`, name: stackName };
  return open(stackName === TABS_ROUTE ? { ...route, state: initialTabs() } : route, name, params);
}

/** In a full stack, the oldest screen of which there is a newer one makes way. Any other may hold an open checkout. */
function openOnTop(routes: Route[], name: RouteName, params?: object): Route[] {
  const opened = [...routes, createRoute(name, params)];
  if (opened.length <= MOST_ROUTES) return opened;
  const oldest = opened.find(
    ({ name: each }, index) => opened.findLastIndex((route) => route.name === each) > index,
  );
  return opened.filter((route) => route !== oldest);
}

function navigate(routes: Route[], name: RouteName, params?: object): Route[] {
  const position = routes.findLastIndex((route) => route.name === stackNameOf(name));
  const existing = routes[position];
  const isBuried = position < routes.length - 1;
  if (existing && !(isBuried && OPENED_ON_TOP.includes(name))) {
    const isOutdated = isBuried && OPENED_ANEW.includes(name);
    return [
      ...routes.slice(0, position),
      isOutdated ? createRoute(name, params) : open(existing, name, params),
    ];
  }
  // The tabs are the bottom of the stack. A link that opens them ends the start, and an update waits for the next.
  const below = stackNameOf(name) === TABS_ROUTE ? [] : routes;
  return openOnTop(below, name, params);
}

function positionOf(routes: Route[], caller: string | undefined): number {
  if (caller === undefined) return routes.length - 1;
  return routes.findIndex((route) => (isTab(caller) ? route.name === TABS_ROUTE : route.key === caller));
}

function replace(routes: Route[], position: number, name: RouteName, params?: object): Route[] {
  const caller = routes[position];
  if (!caller) return routes;
  if (stackNameOf(name) !== TABS_ROUTE || !routes.some((route) => route.name === TABS_ROUTE)) {
    return routes.map((route) => (route === caller ? createRoute(name, params) : route));
  }
  // There is only ever one tab bar.
  return routes.flatMap((route) => {
    if (route.name === TABS_ROUTE) return [open(route, name, params)];
    return route === caller ? [] : [route];
  });
}

function goBack(routes: Route[], position: number): Route[] {
  const caller = routes[position];
  if (!caller) return routes;
  if (caller.name === TABS_ROUTE) {
    return position === routes.length - 1 ? navigate(routes, TAB_NAMES[0]) : routes;
  }
  return position > 0 ? routes.slice(0, position) : routes;
}

function closeBetween(routes: Route[], lower: number, upper: number): Route[] {
  return lower >= 0 && upper > lower + 1 ? [...routes.slice(0, lower + 1), ...routes.slice(upper)] : routes;
}

/** The root stack after an action. These rules differ from React Navigation's own; see docs/architecture.md. */
export function applyAction(routes: Route[], action: StackAction): Route[] {
  switch (action.type) {
    case 'navigate':
      return navigate(routes, action.name, action.params);
    case 'push':
      return stackNameOf(action.name) === TABS_ROUTE
        ? navigate(routes, action.name, action.params)
        : openOnTop(routes, action.name, action.params);
    case 'reset':
      return [createRoute(action.name, action.params)];
    case 'replace':
      return replace(routes, positionOf(routes, action.caller), action.name, action.params);
    case 'goBack':
      return goBack(routes, positionOf(routes, action.caller));
    case 'closeBetween':
      return closeBetween(routes, positionOf(routes, action.target), positionOf(routes, action.caller));
    case 'pop':
      return action.count > 0 ? routes.slice(0, Math.max(1, routes.length - action.count)) : routes;
  }
}
