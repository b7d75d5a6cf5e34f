import { AnalyticsEvents } from '@/core/reporting/AnalyticsEvents';
import { navigator } from '@/navigation/navigator';
import type { HomeTabHandlers } from '@/navigation/params/home';
import type { TabName } from '@/navigation/routes';

const PRESS_GUARD_MS = 500;

let lastAcceptedPress = 0;

/** Passes no guard and logs nothing: the home screen reports its own return. */
export function pressHomeTab(isActive: boolean, home: HomeTabHandlers | undefined): void {
  if (isActive) {
    home?.onTabTwice?.();
  } else {
    home?.onTabFocus?.();
    navigator.navigate('BERANDA');
  }
}

export function pressTab(name: Exclude<TabName, 'BERANDA'>): void {
  const now = Date.now();
  // The phone's clock may have been set back since.
  if (Math.abs(now - lastAcceptedPress) <= PRESS_GUARD_MS) return;
  lastAcceptedPress = now;
  AnalyticsEvents.mainNavigation(name);
  navigator.navigate(name);
}
