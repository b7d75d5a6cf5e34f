import { useEffect } from 'react';
import { useHardwareBackPress } from '@/components/hooks/useHardwareBackPress';
import { useAppSelector } from '@/core/store/hooks';
import { startOfPurchase } from '@/features/orders/placing/startOfPurchase';
import { useAppNavigation } from '@/navigation/useAppNavigation';

/**
 * Makes every way back lead to where the purchase began. The filled checkout and PIN screens below are closed at
 * once, because iOS's back swipe asks no handler and would return to them.
 */
export function useLeaveCheckout(): void {
  const navigation = useAppNavigation();
  // The store learns of a new route a moment after that is drawn, so this waits for the finish screen to be on top.
  const startKey = useAppSelector(({ nav }) =>
    nav.routes.at(-1)?.routeName === 'CheckoutFinishScreen' ? startOfPurchase(nav) : undefined,
  );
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
