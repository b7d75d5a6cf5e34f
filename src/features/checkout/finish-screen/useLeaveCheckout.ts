import { useEffect } from 'react';
import { useHardwareBackPress } from '@/components/hooks/useHardwareBackPress';
import { useAppSelector } from '@/core/store/hooks';
import type { NavState } from '@/core/store/nav';
import { calculatePopCount } from '@/core/store/routeLookups';
import { useAppNavigation } from '@/navigation/useAppNavigation';

const STARTING_POINTS = ['KERANJANG', 'SecondaryCartScreen', 'DepositScreen'];

/** The store learns of a new route a moment after that is drawn, so this waits for the finish screen to be on top. */
function startKeyOf(nav: NavState): string | undefined {
  if (nav.routes.at(-1)?.routeName !== 'CheckoutFinishScreen') return undefined;
  return nav.routes.at(-1 - calculatePopCount(nav, (name) => STARTING_POINTS.includes(name)))?.key;
}

/**
 * Makes every way back lead to where the purchase began. The filled checkout and PIN screens below are closed at
 * once, because iOS's back swipe asks no handler and would return to them.
 */
export function useLeaveCheckout(): void {
  const navigation = useAppNavigation();
  const startKey = useAppSelector(({ nav }) => startKeyOf(nav));
  useEffect(() => {
    if (startKey) navigation.closeBetween(startKey);
  }, [navigation, startKey]);

  // The application's own handler would count this press towards leaving the application.
  useHardwareBackPress(() => {
    if (!navigation.isFocused()) return false;
    navigation.goBack();
    return true;
  });
}
