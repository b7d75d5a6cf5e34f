import {
  amount,
  flag,
  list,
  needed,
  number,
  optional,
  type Read,
  record,
  text,
  textOrNumber,
} from '@/core/rest/readers';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { type RestBody, rows } from '@/state/restBody';

const band = record({
  /** In kilograms. */
  weight: record({ min: needed(number), max: needed(number) }),
  fee: needed(amount),
  selected: flag,
});
export type DeliveryFeeBand = Read<typeof band>;

const feeItem = record({
  DeliveryServiceName: text,
  DeliveryTypeName: text,
  /** What the order names the courier by. */
  delivery_type_code: needed(text),
  /** What the customer pays; `Fee` is the rate for one kilogram. */
  TotalFee: optional(amount),
  Fee: optional(amount),
  TotalWeight: number,
  /** Working days. */
  Day: textOrNumber,
  IsHideFee: flag,
  /** HTML. */
  Information: text,
  ExtraData: list(record({ PriceList: list(band) })),
});
export type DeliveryFeeItem = Read<typeof feeItem>;

const couriers = record({ list: rows(feeItem) });
/** They may also come without a record around them. */
const fees = (value: unknown) => couriers(Array.isArray(value) ? { list: value } : value);

/** Names either the cart's `items`, or the one item of a flash sale with its event. */
interface ShippingFeesQuery {
  readonly branch_id: number | string | null;
  readonly method: 'online';
  readonly region_id: number | string;
  readonly items?: readonly { readonly qty: number; readonly item_id?: number; readonly skuID?: string }[];
  readonly item_id?: number;
  readonly event_id?: number;
}

const INITIAL_STATE: RequestState<ShippingFeesQuery, RestBody<Read<typeof fees>> | null> = {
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

export const getShippingFees = requestWorker(
  slice,
  (api, query, token) => api.getShippingFees(query, token),
  record({ data: fees }),
);
