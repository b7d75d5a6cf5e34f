import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { asAmount, asList, type RestBody } from '@/state/restBody';

export interface DeliveryFeeBand {
  /** In kilograms. */
  readonly weight: { readonly min: number; readonly max: number };
  readonly fee: number;
  readonly selected: boolean;
}

export interface DeliveryFeeItem {
  readonly DeliveryServiceName: string | null;
  readonly DeliveryTypeName: string | null;
  readonly delivery_type_code?: string;
  /** What the customer pays; `Fee` is the rate for one kilogram. */
  readonly TotalFee?: number;
  readonly Fee?: number;
  readonly TotalWeight?: number | null;
  /** Working days. */
  readonly Day: number | string | null;
  readonly IsHideFee: boolean;
  /** HTML. */
  readonly Information?: string | null;
  readonly ExtraData?: readonly { readonly PriceList?: readonly DeliveryFeeBand[] }[] | null;
}

interface DeliveryFees {
  readonly list: readonly DeliveryFeeItem[];
  readonly total_weight: number;
}

/** Names either the cart's `items`, or the one item of a flash sale with its event. */
interface ShippingFeesQuery {
  readonly branch_id: number | string | null;
  readonly method: 'online';
  readonly region_id: number | string;
  readonly items?: readonly { readonly qty: number; readonly item_id?: number; readonly skuID?: string }[];
  readonly item_id?: number;
  readonly event_id?: number;
}

const INITIAL_STATE: RequestState<ShippingFeesQuery, RestBody<DeliveryFees> | null> = {
  ...IDLE,
  payload: null,
};

declare module '@/core/store/RootState' {
  interface RootState {
    shippingFees: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('shippingFees', INITIAL_STATE, { onRequest: { payload: null } });

export const { actions: ShippingFeesActions, types: ShippingFeesTypes, reducer: shippingFeesReducer } = slice;

const withAmounts = (item: DeliveryFeeItem): DeliveryFeeItem => ({
  ...item,
  TotalFee: asAmount(item.TotalFee),
  Fee: asAmount(item.Fee),
});

export const getShippingFees = requestWorker(
  slice,
  (api, query, token) => api.getShippingFees(query, token),
  (body: RestBody<DeliveryFees>) => ({
    ...body,
    data: { ...body.data, list: asList(body.data.list).map(withAmounts) },
  }),
);
