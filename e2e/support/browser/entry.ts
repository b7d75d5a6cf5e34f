// The entry of the journeys' build. The seed is written before the application reads its storage.
import './applySeed';
import '../../../index';
import { getCurrentRouteFromState } from '@/core/store/routeLookups';
import { store } from '@/core/store/storeHandle';
import { actionsOf, navigator } from '@/navigation/navigator';
import type { Destination } from '@/navigation/routes';
import { storage } from '@/platform/storage';

// Assigned after the imports have run, so the driver appears only once the application's module
// has been evaluated.
window.driver = {
  state: store.getState,
  dispatch: store.dispatch,
  currentRoute: () => getCurrentRouteFromState(store.getState().nav)?.routeName,
  stored: storage.getItem,
  openRoute: (...destination) => navigator.navigate(...(destination as Destination)),
  resetTo: (...destination) => navigator.reset(...(destination as Destination)),
  leaveSplash() {
    const { nav, appStatus, profile } = store.getState();
    const splash = nav.routes.find(({ routeName }) => routeName === 'MySplashScreen');
    // The strict comparison keeps waiting while appStatus.isFetching is still undefined, whereas
    // an undefined flag in the profile counts as done.
    if (splash && appStatus.isFetching === false && !profile.isFetching) {
      actionsOf(splash.key).replace('TabBarScreen');
    }
    // This looks at the routes as read before the replacement, so the call that replaces the
    // splash still returns false, and the caller has to ask again.
    return !splash && nav.routes.some(({ routeName }) => routeName === 'TabBarScreen');
  },
};
