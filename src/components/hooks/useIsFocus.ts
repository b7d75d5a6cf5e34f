import { useCallback, useSyncExternalStore } from 'react';
import { useAppNavigation } from '@/navigation/useAppNavigation';

/** False from the start for a screen that mounts under another one. */
export function useIsFocus(): boolean {
  const navigation = useAppNavigation();
  const subscribe = useCallback(
    (onChange: () => void) => {
      const stopFocus = navigation.addListener('focus', onChange);
      const stopBlur = navigation.addListener('blur', onChange);
      return () => {
        stopFocus();
        stopBlur();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, navigation.isFocused);
}
