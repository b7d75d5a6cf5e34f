import { useSyncExternalStore } from 'react';
import { appState } from '@/platform/appState';
import { useIsFocus } from './useIsFocus';

/** The caller's screen is on top and the app is active. Covered screens stay mounted, so whatever moves asks this. */
export function useIsInFront(): boolean {
  const isFocused = useIsFocus();
  const status = useSyncExternalStore(appState.subscribe, appState.current);
  return isFocused && status === 'active';
}
