import { useHardwareBackPress } from '@/components/hooks/useHardwareBackPress';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useAppSelector } from '@/core/store/hooks';
import { calculatePopCount } from '@/core/store/routeLookups';
import { useAppNavigation } from '@/navigation/useAppNavigation';

const STARTING_POINTS = ['KERANJANG', 'SecondaryCartScreen', 'DepositScreen'];

const isStartingPoint = (routeName: string) => STARTING_POINTS.includes(routeName);

/**
 * Makes every way back lead to where the purchase began. The filled checkout and PIN screens below are closed at
 * once, because iOS's back swipe asks no handler and would return to them.
 */
export function useLeaveCheckout(): void {
  const navigation = useAppNavigation();
  const startKey = useAppSelector(
    ({ nav }) => nav.routes.at(-1 - calculatePopCount(nav, isStartingPoint))?.key,
  );
  useOnMount(() => {
    if (startKey) navigation.closeBetween(startKey);
  });

  // The application's own handler would count this press towards leaving the application.
  useHardwareBackPress(() => {
    if (!navigation.isFocused()) return false;
    navigation.goBack();
    return true;
  });
}
