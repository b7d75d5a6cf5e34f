import type { Middleware } from '@reduxjs/toolkit';
import { type NavState, updateStateNavigation } from '@/core/store/nav';
import { getCurrentRouteFromState } from '@/core/store/routeLookups';
import { analytics } from '@/platform/analytics';
import { crashLog } from '@/platform/crashLog';

/** Reports each change of screen to analytics and to the crash log. */
export const screenTracking: Middleware<object, { nav: NavState }> = (store) => (next) => (action) => {
  if (!updateStateNavigation.match(action)) return next(action);

  const currentScreen = () => getCurrentRouteFromState(store.getState().nav)?.routeName;
  const before = currentScreen();
  const result = next(action);
  const screen = currentScreen();
  if (screen && screen !== before) {
    analytics.logScreenView(screen);
    analytics.logEvent(`Page_${screen}`);
    crashLog.log(`PAGE ${screen}`);
  }
  return result;
};
