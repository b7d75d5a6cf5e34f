import { useEffect } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';

/** Gives the tab bar what a press on the home's button does, and again whenever the route has lost it. */
export function useHomeTabHandlers(onPress: () => void): void {
  const navigation = useAppNavigation<'BERANDA'>();
  const handler = useLatestCallback(onPress);
  const isSet = useRouteParams('BERANDA').onTabTwice === handler;

  useEffect(() => {
    if (!isSet) navigation.setParams({ onTabFocus: handler, onTabTwice: handler });
  }, [isSet, navigation, handler]);
}
