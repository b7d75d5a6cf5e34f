import { useEffect, useRef } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import type { NavRoute } from '@/core/store/nav';
import { getCurrentRouteFromState } from '@/core/store/routeLookups';
import { crashReporter } from '@/platform/crashReporter';
import { redact } from './redact';

const RECENT_ROUTES = 200;
const LAUNCH = 'App Launch';
const TAGS = { 'routing.instrumentation': 'Custom Instrumentation' };

const routingInstrumentation = { onRouteWillChange: crashReporter.startNavigation };

const describe = ({ routeName, key, params }: NavRoute) => ({
  name: routeName,
  key,
  params: redact(params ?? {}),
});
const label = ({ routeName, key }: NavRoute) => `${routeName} - ${key}`;

function reportLaunch() {
  routingInstrumentation.onRouteWillChange({
    name: LAUNCH,
    op: 'navigation',
    tags: TAGS,
    data: { route: { name: LAUNCH } },
  });
}

function reportRoute(route: NavRoute, previous: NavRoute | undefined, hasBeenSeen: boolean) {
  routingInstrumentation.onRouteWillChange({
    name: route.routeName,
    op: 'navigation',
    tags: { ...TAGS, 'routing.route.name': route.routeName },
    data: { route: { ...describe(route), hasBeenSeen }, previousRoute: previous ? describe(previous) : null },
  });
  crashReporter.addBreadcrumb({
    level: 'info',
    type: 'navigation',
    category: 'navigation',
    message: `Navigation to ${label(route)}`,
    data: {
      from: previous ? label(previous) : LAUNCH,
      to: label(route),
      ...(route.params && { params: redact(route.params) }),
    },
  });
}

/** Gives the crash reporter a transaction and a breadcrumb for each route that is entered. */
export function useSentryInstrumentation(): void {
  const route = useAppSelector((state) => getCurrentRouteFromState(state.nav));
  const recorded = useRef<NavRoute>(undefined);
  const recentKeys = useRef<string[]>([]);

  useEffect(() => {
    if (!recorded.current) reportLaunch();
    if (!route || route.key === recorded.current?.key) return;

    reportRoute(route, recorded.current, recentKeys.current.includes(route.key));
    recentKeys.current = [...recentKeys.current, route.key].slice(-RECENT_ROUTES);
    recorded.current = route;
  }, [route]);
}
