import type { AccountRoutes } from './params/account';
import type { AddressRoutes } from './params/address';
import type { CartRoutes } from './params/cart';
import type { CatalogueRoutes } from './params/catalogue';
import type { CheckoutRoutes } from './params/checkout';
import type { DepositRoutes } from './params/deposit';
import type { HomeRoutes } from './params/home';
import type { OrdersRoutes } from './params/orders';
import type { ProductRoutes } from './params/product';
import type { ShellRoutes } from './params/shell';

/** Every route and tab with its parameters. They may hold functions, so they never leave memory. */
export type RouteParams = ShellRoutes &
  HomeRoutes &
  CatalogueRoutes &
  ProductRoutes &
  CartRoutes &
  AccountRoutes &
  AddressRoutes &
  CheckoutRoutes &
  DepositRoutes &
  OrdersRoutes;

export const TAB_NAMES = ['BERANDA', 'KATEGORI', 'KERANJANG', 'AKUN'] as const;

export type TabName = (typeof TAB_NAMES)[number];
export type RouteName = keyof RouteParams;
export type StackRouteName = Exclude<RouteName, TabName>;

/** A route's name and its parameters, which may be left out where the route allows it. */
export type Destination<Name extends RouteName = RouteName> = {
  [N in Name]: undefined extends RouteParams[N]
    ? [name: N, params?: RouteParams[N]]
    : [name: N, params: RouteParams[N]];
}[Name];
