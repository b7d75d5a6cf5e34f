import type { NavState } from '@/core/store/nav';
import { calculatePopCount } from '@/core/store/routeLookups';

const STARTING_POINTS = ['KERANJANG', 'SecondaryCartScreen', 'DepositScreen'];

/** The key of the route that the customer returns to once an order is placed. */
export const startOfPurchase = (nav: NavState): string | undefined =>
  nav.routes.at(-1 - calculatePopCount(nav, (name) => STARTING_POINTS.includes(name)))?.key;
