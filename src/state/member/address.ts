/*
 * Adds, edits and deletes the member's addresses over REST and keeps the state of these requests
 * in the store. Three sets of actions feed one reducer: adding and editing share the standard
 * fields, deleting has its own beside them. Each worker sends its call through `outdating` with
 * the address query, since the addresses themselves are listed through GraphQL and not kept here.
 */
import type { AppError } from '@/core/errors/AppError';
import type { ApiResponse } from '@/core/rest/api';
import { optional, record, textOrNumber } from '@/core/rest/readers';
import { typesOf, withData, withPayload } from '@/core/store/actions';
import {
  failure,
  IDLE,
  type RequestState,
  request,
  requestActions,
  success,
} from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { sliceReducer } from '@/core/store/sliceReducer';
import { outdating } from '@/core/view-model/staleQueries';
import { CurrentAuthenticatedMemberAddressDocument } from '@/graphql/generated/operations';

export interface AddressBody {
  /** The region's legacy number. */
  readonly region_id: number;
  readonly address: { readonly top: string; readonly mid: string; readonly bottom: string };
  readonly full_name: string;
  readonly phone: string;
  readonly postal_code: string;
  readonly primary: boolean;
}

type AddressId = number | string;

/**
 * The id travels beside the new contents, because `AddressBody` has no id of its own.
 */
interface AddressEdit {
  readonly id_address: AddressId;
  readonly data: AddressBody;
}

interface Deleted {
  readonly data?: { readonly id?: AddressId };
}

/** The address is gone, whatever the answer says besides. */
const deleted = (answer: unknown): Deleted =>
  optional(record({ data: optional(record({ id: textOrNumber })) }))(answer) ?? {};

/** Adding and editing share the standard fields; deleting has its own. */
interface AddressState extends RequestState<AddressBody | AddressEdit | AddressId, unknown> {
  /**
   * With a flag of its own, a deletion does not look like a running save, and the end of a save
   * does not end it.
   */
  readonly isFetchingDelete: boolean;
  readonly isFailureDelete: boolean;
  readonly payloadDelete: Deleted;
  readonly errorDelete: AppError | null;
}

const INITIAL_STATE: AddressState = {
  ...IDLE,
  isFetching: false,
  payload: { data: [] },
  isFetchingDelete: false,
  isFailureDelete: false,
  payloadDelete: {},
  errorDelete: null,
};

declare module '@/core/store/RootState' {
  interface RootState {
    address: typeof INITIAL_STATE;
  }
}

const adding = requestActions('address', withData<AddressBody>(), withPayload<unknown>());
const editing = requestActions('editAddress', withData<AddressEdit>(), withPayload<unknown>());
const deleting = requestActions('deleteAddress', withData<AddressId>(), withPayload<Deleted>());

/**
 * The three sets are spread into one object, so their action names must differ; a shared name
 * would replace the earlier action.
 */
export const AddressActions = { ...adding.actions, ...editing.actions, ...deleting.actions };
export const AddressTypes = typesOf(AddressActions);

export const addressReducer = sliceReducer(INITIAL_STATE, (on) => {
  on(adding.request, request);
  on(editing.request, request);
  on([adding.success, editing.success], success);
  on([adding.failure, editing.failure], failure);
  // `data` is the one field a deletion shares with the other requests: it now holds the id. An
  // earlier `isFailureDelete` stays until this deletion ends.
  on(deleting.request, (_state, { data }) => ({ isFetchingDelete: true, data }));
  on(deleting.success, (_state, { payload }) => ({
    isFetchingDelete: false,
    isFailureDelete: false,
    errorDelete: null,
    payloadDelete: payload,
  }));
  // `payloadDelete` is left alone, so after a failure it still holds the answer of the last
  // deletion that succeeded.
  on(deleting.failure, (_state, { error }) => ({
    isFetchingDelete: false,
    isFailureDelete: true,
    errorDelete: error,
  }));
});

/**
 * The query whose stored answer no longer fits once an address is added, edited or deleted.
 */
const LIST = [CurrentAuthenticatedMemberAddressDocument];

export const postUsersMeAddress = requestWorker(adding, (api, address, token) =>
  outdating(LIST, api.postUsersMeAddress(address, token)),
);
export const putUsersMeAddress = requestWorker(editing, (api, edit, token) =>
  outdating(LIST, api.putUsersMeAddress(edit, token)),
);
// A deletion whose answer was lost is sent again, and then finds nothing.
const unlessGone = (id: AddressId) => (response: ApiResponse) =>
  response.status === 404 ? { ...response, ok: true, data: { data: { id } } } : response;

/**
 * `unlessGone` works on the response before `outdating` gets the promise, so a 404 counts as a
 * success there too. Deleting id 12 twice gives the second call `{ data: { id: 12 } }`, as if the
 * server had confirmed it. Other statuses pass through unchanged.
 */
export const deleteUsersAddress = requestWorker(
  deleting,
  (api, id, token) => outdating(LIST, api.deleteAddress(id, token).then(unlessGone(id))),
  deleted,
);
