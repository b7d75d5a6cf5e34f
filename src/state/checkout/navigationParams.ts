import { createActions, typesOf, withData, withNothing } from '@/core/store/actions';
import type { RootState } from '@/core/store/RootState';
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

interface NavigationParamsState {
  readonly data: null;
  /** The order whose bank transfer is about to be confirmed. */
  readonly invoiceCode: string | null;
  /** Set while the checkout follows a flash-sale purchase instead of the cart. */
  readonly params: FlashSaleCheckoutParams | null;
  readonly cartParams: unknown;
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
  saveCartParams: (params: unknown) => ({ params }),
  removeParams: withNothing,
});
/** @public */
export const NavigationParamsTypes = typesOf(NavigationParamsActions);

export const navigationParamsReducer = sliceReducer(INITIAL_STATE, (on) => {
  on(NavigationParamsActions.saveInvoiceCode, (_state, { data }) => ({ invoiceCode: data }));
  on(NavigationParamsActions.saveParams, (_state, { params }) => ({ params }));
  on(NavigationParamsActions.saveCartParams, (_state, { params }) => ({ cartParams: params }));
  on(NavigationParamsActions.removeParams, () => ({ params: null }));
});

/** @public */
export const NavigationParamsSelectors = {
  getCartParams: (state: RootState) => state.navigationParams.cartParams,
};
