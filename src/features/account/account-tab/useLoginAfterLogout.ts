import { useState } from 'react';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useShortWait } from '@/components/hooks/useShortWait';
import { LoginSelectors } from '@/core/session/login';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/storeHandle';
import { useAppNavigation } from '@/navigation/useAppNavigation';

/** In which the home shows, and takes away again, what it says of the deletion. */
const MESSAGE_MS = 3000;

/**
 * A logout that another screen has started, as the deletion of the account does, leads from the home to the login once
 * the shop has taken it and the home's message has been read, unless the customer has opened something else by then.
 */
export function useLoginAfterLogout(isFromHere: boolean): void {
  const navigation = useAppNavigation();
  const isSignedIn = useAppSelector(LoginSelectors.isSignedIn);
  const { isFetching, isFailure } = useAppSelector((state) => state.logout);
  const [isDue, setIsDue] = useState(false);
  const isMessageShown = useShortWait(isDue, MESSAGE_MS);

  useOnChange(isSignedIn, () => setIsDue(!isSignedIn && isFetching === true && !isFromHere));
  useOnChange(isDue && !isFetching && !isMessageShown, (isTime) => {
    if (!isTime) return;
    setIsDue(false);
    const isAtHome = LoginSelectors.getCurrentRouteName(store.getState()) === 'BERANDA';
    if (!isFailure && isAtHome) navigation.navigate('LoginScreen');
  });
}
