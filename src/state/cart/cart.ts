import { put } from 'redux-saga/effects';
import type { AppError } from '@/core/errors/AppError';
import { createActions, typesOf, withData, withError, withPayload } from '@/core/store/actions';
import type { RootState } from '@/core/store/RootState';
import { failure, IDLE, type RequestState, request } from '@/core/store/requestSlice';
import { fetchBody, guarded, read, type Steps } from '@/core/store/requestWorker';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { CurrentCartQuery } from '@/graphql/generated/operations';
import { itemIdsBody, type SkuCodes } from '@/state/product/restProduct';

export const MAX_INPUT_QTY = 9999;

type AnsweredLine = CurrentCartQuery['currentCart']['items'][number];

export interface ServerLine extends AnsweredLine {
  productSKU: NonNullable<AnsweredLine['productSKU']>;
  quantity: number;
}

/** A line without its SKU is left out: it can be neither shown, bought nor deleted. */
export const toServerLines = (items: readonly AnsweredLine[]): ServerLine[] =>
  items.flatMap(({ productSKU, quantity, ...line }) =>
    productSKU ? [{ ...line, productSKU, quantity: quantity ?? 0 }] : [],
  );

/** A line that was just added holds only its SKU id and quantity until the next refresh. */
export interface CartMirrorLine extends Readonly<Partial<Omit<ServerLine, 'productSKU' | 'quantity'>>> {
  readonly productSKU: Readonly<Partial<ServerLine['productSKU']> & { id: string }>;
  readonly quantity: number;
  /** The legacy item id; like `IDSKU`, absent until the SKU converter has resolved the line. */
  readonly IDItem?: number;
  readonly IDSKU?: string;
  /** Ticked for checkout. */
  readonly selected?: boolean;
  /** Can be bought at the selected branch group. */
  readonly enabled?: boolean;
}

type Lines = readonly CartMirrorLine[];

interface AllSelected {
  readonly value: boolean;
}

interface LineSelected extends AllSelected {
  readonly enabled: boolean;
  readonly skuId: string;
}

interface Conversion {
  readonly changeSku: SkuCodes;
  /** The lines to store; left out, the ids go to the lines already in the mirror. */
  readonly items?: Lines;
}

const INITIAL_STATE: RequestState<AllSelected | LineSelected | Conversion, Lines> = {
  ...IDLE,
  isFetching: false,
  payload: [],
};

declare module '@/core/store/RootState' {
  interface RootState {
    cart: typeof INITIAL_STATE;
  }
}

export const CartActions = createActions({
  cartResponse: withPayload<Lines | null | undefined>(),
  changeCartSelectedAll: withData<AllSelected>(),
  changeCartItemSelected: withData<LineSelected>(),
  converterCartSKU: withData<Conversion>(),
  cartFailure: withError<AppError>(),
});
export const CartTypes = typesOf(CartActions);
const { cartResponse, cartFailure } = CartActions;

export const cartReducer = sliceReducer(INITIAL_STATE, (on) => {
  on(cartResponse, (_state, { payload }) => ({
    isFetching: false,
    payload: (payload ?? []).map((line) =>
      line.quantity > MAX_INPUT_QTY ? { ...line, quantity: MAX_INPUT_QTY } : line,
    ),
  }));
  on(CartActions.changeCartSelectedAll, request);
  on(CartActions.changeCartItemSelected, request);
  // Whoever waits for a conversion reads `isFailure` at its end, so an older failure must go.
  on(CartActions.converterCartSKU, (state, action) => ({
    ...request(state, action),
    isFailure: false,
    error: null,
  }));
  on(cartFailure, failure);
});

const CartSelectors = {
  getCartDataPayload: (state: RootState) => state.cart.payload,
};

function* changeLines(change: (line: CartMirrorLine) => CartMirrorLine, given?: Lines): Steps {
  const lines = given ?? (yield* read(CartSelectors.getCartDataPayload));
  yield put(cartResponse(lines.map(change)));
}

export function changeSelectedAll({ data }: { data: AllSelected }): Steps {
  return changeLines((line) => ({ ...line, selected: line.enabled ? data.value : false }));
}

export function changeSelectedItem({ data }: { data: LineSelected }): Steps {
  return changeLines((line) =>
    line.IDSKU === data.skuId ? { ...line, selected: data.value, enabled: data.enabled } : line,
  );
}

export const converterSKUAndMergeCart = guarded(cartFailure, function* (api, { data }: { data: Conversion }) {
  const body = yield* fetchBody(() => api.getSKUConverter(data.changeSku), itemIdsBody);
  yield* changeLines((line) => {
    const IDSKU = line.productSKU.id;
    const IDItem = body.data[IDSKU];
    return IDItem ? { ...line, IDItem, IDSKU } : line;
  }, data.items);
});
