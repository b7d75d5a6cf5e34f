import { useEffect } from 'react';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLatestCallback } from './useLatestCallback';

/** `onFocus` runs at mount and at each return to the screen, `onBlur` each time the screen is left. */
export function useFocus(onFocus?: () => void, onBlur?: () => void): void {
  const navigation = useAppNavigation();
  const report = useLatestCallback((isFocused: boolean) => (isFocused ? onFocus?.() : onBlur?.()));

  useEffect(() => {
    let hasFocus = navigation.isFocused();
    // The navigator also announces the focus that a screen mounts with.
    const change = (isFocused: boolean) => {
      if (isFocused === hasFocus) return;
      hasFocus = isFocused;
      report(isFocused);
    };
    report(true);
    const stopFocus = navigation.addListener('focus', () => change(true));
    const stopBlur = navigation.addListener('blur', () => change(false));
    return () => {
      stopFocus();
      stopBlur();
    };
  }, [navigation, report]);
}
