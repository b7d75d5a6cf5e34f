import { memo, useLayoutEffect } from 'react';
import { IdentitySetup } from '@/core/identity/IdentitySetup';
import { selectIsProduction } from '@/core/store/appConfig';
import { type NavState, updateStateNavigation } from '@/core/store/nav';
import { store } from '@/core/store/storeHandle';
import { navigator } from '@/navigation/navigator';
import { useBackKey } from './back-key/useBackKey';
import { PrimaryNav } from './routes/PrimaryNav';

const mirrorState = (state: NavState) => store.dispatch(updateStateNavigation(state));

export const ReduxNavigation2 = memo(function ReduxNavigation2() {
  // A layout effect, so that the identity client is ready before any screen's effect calls it.
  useLayoutEffect(() => IdentitySetup.config(selectIsProduction(store.getState()), navigator.navigate), []);
  useBackKey();
  return <PrimaryNav onStateChange={mirrorState} />;
});
