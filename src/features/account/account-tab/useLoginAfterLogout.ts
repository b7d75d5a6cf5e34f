import { useRef } from 'react';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useOnChange } from '@/components/hooks/useOnChange';
import { LoginSelectors } from '@/core/session/login';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/storeHandle';
import { useAppNavigation } from '@/navigation/useAppNavigation';

/**
 * A logout that another screen has started, as the deletion of the account does, leads from the home to the login once
 * the shop has taken it, unless the customer has opened something else by then.
 */
export function useLoginAfterLogout(isFromHere: boolean): void {
  const navigation = useAppNavigation();
  const isSignedIn = useAppSelector(LoginSelectors.isSignedIn);
  const { isFetching, isFailure } = useAppSelector((state) => state.logout);
  const isDue = useRef(false);

  useOnChange(isSignedIn, () => {
    isDue.current = !isSignedIn && isFetching === true && !isFromHere;
  });
  useFlagFell(isFetching, () => {
    const isAtHome = LoginSelectors.getCurrentRouteName(store.getState()) === 'BERANDA';
    if (isDue.current && !isFailure && isAtHome) navigation.navigate('LoginScreen');
    isDue.current = false;
  });
}
