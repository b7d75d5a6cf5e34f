import type { Action } from '@reduxjs/toolkit';
import { useState } from 'react';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';

interface Outcome {
  onSuccess: () => void;
  onError: (message: string | undefined) => void;
}

/** All saved-cart requests share one slice; this reports only the end of the one that the caller sent last. */
export function useSavedCartChange() {
  const dispatch = useAppDispatch();
  const [awaited, setAwaited] = useState<Outcome & { type: string }>();
  const request = useAppSelector(({ savedCart }) => awaited && savedCart.requests[awaited.type]);
  const isRunning = Boolean(request?.isRunning);

  useFlagFell(isRunning, () => {
    setAwaited(undefined);
    // The end of a session cuts the request short and empties the slice.
    if (!request) return;
    if (request.error) awaited?.onError(request.error.message);
    else awaited?.onSuccess();
  });

  function send(action: Action, outcome: Outcome) {
    setAwaited({ ...outcome, type: action.type });
    dispatch(action);
  }

  return [send, isRunning] as const;
}
