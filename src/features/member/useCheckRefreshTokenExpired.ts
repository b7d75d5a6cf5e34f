import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useAppSelector } from '@/core/store/hooks';
import { getCurrentRouteFromState } from '@/core/store/routeLookups';
import { store } from '@/core/store/storeHandle';
import type { TabName } from '@/navigation/routes';

/**
 * Calls back when the session turns out to be gone while `tab` is the active one, also under pushed
 * screens. Visited tabs stay mounted, and only one of them may raise the alert.
 */
export function useCheckRefreshTokenExpired(tab: TabName, onExpired: () => void): void {
  const isRefreshing = useAppSelector((state) => state.cognitoSignIn.isFetchingCurrentSession);

  useFlagFell(isRefreshing, () => {
    const { nav, cognitoSignIn } = store.getState();
    const isSigningIn = getCurrentRouteFromState(nav)?.routeName === 'LoginScreen';
    const activeTab = getCurrentRouteFromState(nav.routes[0])?.routeName;
    if (cognitoSignIn.isFailureCurrenntSession && !isSigningIn && activeTab === tab) onExpired();
  });
}
