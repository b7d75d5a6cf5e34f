import { createActions, typesOf, withData, withNothing } from '@/core/store/actions';
import { type NavState, updateStateNavigation } from '@/core/store/nav';
import type { RootState } from '@/core/store/RootState';
import { getCurrentRouteFromState } from '@/core/store/routeLookups';
import { sliceReducer } from '@/core/store/sliceReducer';

/** The product that was bought: the page's SKU or the list's product, with these fields added. */
interface FlashSaleItem extends Readonly<Record<string, unknown>> {
  readonly id?: string;
  readonly name: string;
  readonly price?: number;
  /** Only the product page knows it. */
  readonly weight?: number;
  readonly eventId?: number;
  readonly IDItem?: number;
}

export interface FlashSaleCheckoutParams {
  readonly flashSale: true;
  readonly item: {
    readonly newData?: FlashSaleItem;
    /** With the two below, the older form of `newData`. */
    readonly IDTimeEvent?: number;
    readonly FlashsalePrice?: number;
    readonly Item?: { readonly IDItem: number; readonly product: { readonly Weight: number | string } };
  };
  readonly onRefresh?: () => void;
}

/** What the customer has chosen for the cart's order. The types of its fields belong to the checkout's routes. */
// biome-ignore lint/suspicious/noEmptyInterface: only an interface can be extended from there
export interface CartParams {}

interface NavigationParamsState {
  readonly data: null;
  /** The order whose bank transfer is about to be confirmed. */
  readonly invoiceCode: string | null;
  /** Set while the checkout follows a flash-sale purchase instead of the cart. */
  readonly params: FlashSaleCheckoutParams | null;
  /** Kept for the next checkout until the cart is left or ordered. */
  readonly cartParams: CartParams | null;
}

const INITIAL_STATE: NavigationParamsState = {
  data: null,
  invoiceCode: null,
  params: null,
  cartParams: null,
};

declare module '@/core/store/RootState' {
  interface RootState {
    navigationParams: typeof INITIAL_STATE;
  }
}

export const NavigationParamsActions = createActions({
  saveInvoiceCode: withData<string>(),
  saveParams: (params: FlashSaleCheckoutParams) => ({ params }),
  saveCartParams: (params: CartParams) => ({ params }),
  removeParams: withNothing,
});
/** @public */
export const NavigationParamsTypes = typesOf(NavigationParamsActions);

export const CART_ROUTES = ['KERANJANG', 'SecondaryCartScreen'];
const PLACED = ['CheckoutFinishScreen', 'CheckoutFinishQrssdScreen'];

/** The customer is in a cart, or has come from there and not ordered since. */
function isCartInUse({ routes }: NavState): boolean {
  const names = routes.map((route) => (getCurrentRouteFromState(route) ?? route).routeName);
  const lastOf = (wanted: string[]) => names.findLastIndex((name) => wanted.includes(name));
  return lastOf(CART_ROUTES) > lastOf(PLACED);
}

export const navigationParamsReducer = sliceReducer(INITIAL_STATE, (on) => {
  on(NavigationParamsActions.saveInvoiceCode, (_state, { data }) => ({ invoiceCode: data }));
  on(NavigationParamsActions.saveParams, (_state, { params }) => ({ params }));
  on(NavigationParamsActions.saveCartParams, ({ cartParams }, { params }) => ({
    cartParams: { ...cartParams, ...params },
  }));
  on(NavigationParamsActions.removeParams, () => ({ params: null }));
  on(updateStateNavigation, ({ cartParams }, { payload }) => ({
    cartParams: isCartInUse(payload) ? cartParams : null,
  }));
});

export const NavigationParamsSelectors = {
  getCartParams: (state: RootState) => state.navigationParams.cartParams,
};
