/*
 * Sends network changes to the listener of the latest render, over a single subscription held
 * until unmount.
 */
import { useEffect } from 'react';
import { type NetworkState, reachability } from '@/platform/reachability';
import { useLatestCallback } from './useLatestCallback';

export function useSubscribeNetInfo(listener: (state: NetworkState) => void): void {
  const report = useLatestCallback(listener);
  useEffect(() => reachability.subscribe(report), [report]);
}
