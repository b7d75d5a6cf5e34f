import { useOnChange } from '@/components/hooks/useOnChange';
import { AnalyticsEvents } from '@/core/reporting/AnalyticsEvents';
import { checkIsUserLogin } from '@/core/session/loginChecks';
import { useAppSelector } from '@/core/store/hooks';
import type { NavState } from '@/core/store/nav';
import { getCurrentRouteFromState } from '@/core/store/routeLookups';
import { store } from '@/core/store/storeHandle';
import { useAppNavigation } from '@/navigation/useAppNavigation';

/** None while a screen covers the tabs. */
function shownTab({ routes, index }: NavState) {
  const top = routes[index];
  return top?.routeName === 'TabBarScreen' ? getCurrentRouteFromState(top)?.routeName : undefined;
}

/** The home outlives every other tab, so it sends a guest from the account tab to the sign-in. */
export function useHomeNavigation(): void {
  const navigation = useAppNavigation();
  const tab = useAppSelector((state) => shownTab(state.nav));

  useOnChange(tab, (now, before) => {
    if (now === 'AKUN' && !checkIsUserLogin(store.getState().login)) {
      navigation.navigate('BERANDA');
      navigation.navigate('LoginScreen');
    }
    if (now === 'BERANDA' && before) AnalyticsEvents.mainNavigation(now);
  });
}
