import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { useAlwaysUpdateRef } from './useAlwaysUpdate';
import type { ViewModelListener, ViewModelState } from './ViewModel';

/** Tells the latest listener, once and after the screen has drawn it, of each state in which a request ended. */
export function useCheckViewModel<Data, Meta>(
  state: ViewModelState<Data, Meta>,
  listener: ViewModelListener<Data, Meta> | undefined,
  { isOneOff = false } = {},
): void {
  const screen = useContext(NavigationContext);
  const latest = useAlwaysUpdateRef({ listener, isOneOff });
  // React may run an effect again without a change, and an order's success must not be announced twice.
  const reported = useRef<object>(undefined);

  useEffect(() => {
    if (state.loading !== false || reported.current === state) return;
    reported.current = state;
    const { listener, isOneOff } = latest.current;
    if (isOneOff && screen?.isFocused() === false) return;
    const { error } = state;
    if (error) listener?.onError?.(error.isFollowUp ? { ...error, message: undefined } : error);
    // Without an error, `data` is whatever the answer held.
    else listener?.onSuccess?.(state.data as Data, state.meta);
  }, [state, screen, latest]);
}
