import type { AppError } from '@/core/errors/AppError';
import { type ActionCreator, type Argument, createAction, typesOf, withData } from './actions';
import { type On, sliceReducer } from './sliceReducer';

export interface RequestState<Data, Payload, Failure = AppError> {
  /** The argument of the last request. */
  readonly data?: Data | null;
  readonly isFetching: boolean | null;
  readonly isFailure: boolean | null;
  /** The value of the last success; a failure keeps it. */
  readonly payload: Payload;
  readonly error: Failure | null;
}

/** What most slices start from; spread it and add the first `payload`. */
export const IDLE = { data: null, isFetching: null, isFailure: false, error: null } as const;

/** The three standard handlers, for slices that declare their creators by hand. */
export const request = <Data>(_state: unknown, { data }: { data: Data }) => ({
  isFetching: true,
  data,
});

export const success = <Payload>(_state: unknown, { payload }: { payload: Payload }) => ({
  isFetching: false,
  isFailure: false,
  error: null,
  payload,
});

export const failure = <Failure>(_state: unknown, { error }: { error: Failure }) => ({
  isFetching: false,
  isFailure: true,
  error,
});

/** The creators of one request's life, which is all that its worker needs to know. */
export interface RequestCreators<Data, Payload, Failure = AppError> {
  request: ActionCreator<Argument<Data>, { data: Data }>;
  success: ActionCreator<[payload: Payload], { payload: Payload }>;
  failure: ActionCreator<[error: Failure], { error: Failure }>;
}

type NamedCreators<Name extends string, Creators> = {
  readonly [Step in keyof Creators & string as `${Name}${Capitalize<Step>}`]: Creators[Step];
};

/** The three creators of a request, by step and (as `actions`) by name, for a slice with several. */
export function requestActions<Name extends string, Data, Payload, Failure = AppError>(
  name: Name,
  argument: (...args: Argument<Data>) => { data: Data },
  result: (payload: Payload) => { payload: Payload },
) {
  const creators: RequestCreators<Data, Payload, Failure> = {
    request: createAction(`${name}Request`, argument),
    success: createAction(`${name}Success`, result),
    failure: createAction(`${name}Failure`, (error: Failure) => ({ error })),
  };
  const actions = {
    [`${name}Request`]: creators.request,
    [`${name}Success`]: creators.success,
    [`${name}Failure`]: creators.failure,
  } as NamedCreators<Name, typeof creators>;
  return { ...creators, actions };
}

interface RequestSliceOptions<State, Creators> {
  /** Fields that a request sets besides the standard ones; likewise for the next two. */
  onRequest?: Partial<State>;
  onSuccess?: Partial<State>;
  onFailure?: Partial<State>;
  /** Handlers for further actions, or in place of a standard one. */
  handlers?: (on: On<State>, creators: Creators) => void;
}

/**
 * A slice that holds one request. `requestSlice('payment', INITIAL_STATE)` gives the `actions`
 * `paymentRequest`, `paymentSuccess` and `paymentFailure`, their `types` and the `reducer`; the
 * argument, payload and error types are those of the `RequestState` that it starts from.
 */
export function requestSlice<Name extends string, Data, Payload, Failure>(
  name: Name,
  initialState: RequestState<Data, Payload, Failure>,
  options: RequestSliceOptions<
    RequestState<Data, Payload, Failure>,
    RequestCreators<Data, Payload, Failure>
  > = {},
) {
  const { actions, ...creators } = requestActions<Name, Data, Payload, Failure>(
    name,
    withData<Data>(),
    (payload) => ({ payload }),
  );

  const reducer = sliceReducer(initialState, (on) => {
    on(creators.request, (state, action) => ({ ...request(state, action), ...options.onRequest }));
    on(creators.success, (state, action) => ({ ...success(state, action), ...options.onSuccess }));
    on(creators.failure, (state, action) => ({ ...failure(state, action), ...options.onFailure }));
    options.handlers?.(on, creators);
  });

  return { ...creators, actions, types: typesOf(actions), reducer };
}
