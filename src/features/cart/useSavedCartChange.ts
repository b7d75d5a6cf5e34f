import type { Action } from '@reduxjs/toolkit';
import { useRef } from 'react';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';

interface Outcome {
  onSuccess: () => void;
  onError: (message: string | undefined) => void;
}

/** All saved-cart requests share one slice; this reports only the end of those that the caller sent. */
export function useSavedCartChange() {
  const dispatch = useAppDispatch();
  const { data, isFetching, isFailure, error } = useAppSelector((state) => state.savedCart);
  const awaited = useRef<Outcome>(undefined);

  useFlagFell(isFetching, () => {
    // The end of a session cuts the request short and empties the slice, `data` included.
    if (isFailure) awaited.current?.onError(error?.message);
    else if (data !== null) awaited.current?.onSuccess();
    awaited.current = undefined;
  });

  function send(request: Action, outcome: Outcome) {
    awaited.current = outcome;
    dispatch(request);
  }

  return [send, Boolean(isFetching)] as const;
}
