import { useCallback, useEffect, useState } from 'react';
import { useFocus } from '@/components/hooks/useFocus';
import { useOnChange } from '@/components/hooks/useOnChange';
import { LoginSelectors } from '@/core/session/login';
import { useAppSelector } from '@/core/store/hooks';

interface Press {
  what: 'checkout' | 'save' | 'delete';
  /** Asks for whatever the press needs, and gives what to do then. */
  prepare: () => Promise<() => void>;
}

/**
 * Holds a press back until the shop has answered every change of the cart. Should another one begin while it is being
 * prepared, it waits anew. Only the last press waits, and none once the customer has left the screen or their session.
 */
export function useWaitingPress(isChanging: boolean) {
  const [press, setPress] = useState<Press>();
  const cancel = useCallback(() => setPress(undefined), []);
  useFocus(undefined, cancel);
  useOnChange(useAppSelector(LoginSelectors.isSignedIn), cancel);

  useEffect(() => {
    if (!press || isChanging) return undefined;
    let isWanted = true;
    void press.prepare().then((act) => {
      if (!isWanted) return;
      cancel();
      act();
    });
    return () => {
      isWanted = false;
    };
  }, [press, isChanging, cancel]);

  return { waitingFor: press?.what, wait: setPress, cancel };
}
