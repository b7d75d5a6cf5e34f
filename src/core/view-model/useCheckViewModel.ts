import { useEffect, useRef } from 'react';
import { useAlwaysUpdateRef } from './useAlwaysUpdate';
import type { ViewModelListener, ViewModelState } from './ViewModel';

/** Tells the latest listener, once and after the screen has drawn it, of each state in which a request ended. */
export function useCheckViewModel<Data, Meta>(
  state: ViewModelState<Data, Meta>,
  listener: ViewModelListener<Data, Meta> | undefined,
): void {
  const latestListener = useAlwaysUpdateRef(listener);
  // React may run an effect again without a change, and an order's success must not be announced twice.
  const reported = useRef<object>(undefined);

  useEffect(() => {
    if (state.loading !== false || reported.current === state) return;
    reported.current = state;
    const { error } = state;
    if (error) latestListener.current?.onError?.(error.isFollowUp ? { ...error, message: undefined } : error);
    // Without an error, `data` is whatever the answer held.
    else latestListener.current?.onSuccess?.(state.data as Data, state.meta);
  }, [state, latestListener]);
}
