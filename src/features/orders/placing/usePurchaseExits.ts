import { calculatePopCount } from '@/core/store/routeLookups';
import { store } from '@/core/store/storeHandle';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { CART_ROUTES } from '@/state/checkout/navigationParams';

const STARTING_POINTS = [...CART_ROUTES, 'DepositScreen'];

/** Only routes below the caller's count: a link may have opened others above it. */
function startOfPurchase(caller: string | undefined) {
  const { routes } = store.getState().nav;
  const below = routes.slice(
    0,
    routes.findIndex(({ key }) => key === caller),
  );
  return below.at(-1 - calculatePopCount({ routes: below }, (name) => STARTING_POINTS.includes(name)));
}

/**
 * The ways out of a purchase. Each closes the filled checkout, because iOS's back swipe asks no handler and would
 * return to a button that orders again.
 */
export function usePurchaseExits() {
  const navigation = useAppNavigation();
  const start = () => startOfPurchase(navigation.routeKey);
  const startKey = () => start()?.key ?? '';

  return {
    showOrder: (code: string) => navigation.openAbove(startKey(), 'CheckoutFinishScreen', { code }),
    showSelfRequest: () => navigation.openAbove(startKey(), 'CheckoutFinishQrssdScreen'),
    /** The caller's own screen stays. */
    closeCheckout: () => navigation.closeBetween(startKey()),
    returnToCart: () =>
      navigation.navigate(
        start()?.routeName === 'SecondaryCartScreen' ? 'SecondaryCartScreen' : 'TabBarScreen',
      ),
  };
}
