import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { appState } from '@/platform/appState';
import { type NetworkState, reachability } from '@/platform/reachability';
import { onAppReturn } from './appReturns';
import { useAlwaysUpdateRef } from './useAlwaysUpdate';

const isOffline = ({ isConnected, isInternetReachable }: NetworkState) =>
  isConnected === false || isInternetReachable === false;

/**
 * Calls back each time the customer comes back to the caller's screen: from another one, to the app, or out of a
 * dead spot. Give it what asks again for something that is missing, and nothing while nothing is.
 */
export function useOnReturn(onReturn: (() => void) | undefined): void {
  const screen = useContext(NavigationContext);
  const latest = useAlwaysUpdateRef(onReturn);
  const isNeeded = onReturn !== undefined;

  useEffect(() => {
    if (!isNeeded) return undefined;
    const report = () => {
      const isFocused = screen?.isFocused() ?? true;
      if (isFocused && appState.current() === 'active') latest.current?.();
    };
    let wasOffline = false;
    const stops = [
      screen?.addListener('focus', report),
      onAppReturn(report),
      reachability.subscribe((state) => {
        const isBack = wasOffline && !isOffline(state);
        wasOffline = isOffline(state);
        if (isBack) report();
      }),
    ];
    return () => {
      for (const stop of stops) stop?.();
    };
  }, [isNeeded, screen, latest]);
}
