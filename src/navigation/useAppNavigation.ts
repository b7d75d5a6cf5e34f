import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext, useMemo } from 'react';
import { actionsOf } from './navigator';
import type { RouteName, RouteParams } from './routes';

/** The navigation of the screen that the caller is drawn in. Outside a screen it acts as the top route. */
export function useAppNavigation<Name extends RouteName = never>() {
  const screen = useContext(NavigationContext);
  const routeKey = useContext(NavigationRouteContext)?.key;

  return useMemo(
    () => ({
      ...actionsOf(routeKey),
      routeKey,
      setParams: (params: Partial<NonNullable<RouteParams[Name]>>) => screen?.setParams(params),
      isFocused: () => screen?.isFocused() ?? true,
      /** "focus" fires when the screen is first shown, too. @returns a function that removes the listener */
      addListener: (event: 'focus' | 'blur', listener: () => void): (() => void) =>
        screen?.addListener(event, listener) ?? (() => {}),
    }),
    [screen, routeKey],
  );
}

export type AppNavigation = ReturnType<typeof useAppNavigation<never>>;

type ParamsOf<Name extends RouteName> = undefined extends RouteParams[Name]
  ? Partial<NonNullable<RouteParams[Name]>>
  : RouteParams[Name];

const NO_PARAMS = {};

/** The parameters of the caller's route, which `_name` types. A route opened without any gives an empty record. */
export function useRouteParams<Name extends RouteName>(_name: Name): ParamsOf<Name> {
  return (useContext(NavigationRouteContext)?.params ?? NO_PARAMS) as ParamsOf<Name>;
}
