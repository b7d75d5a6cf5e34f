/*
 * Gives a screen one service call as a request function and a state. `run` merges and validates
 * the parameters, shows held or optimistic data while the service works, then replaces the state
 * with the answer or the error. Refs keep the latest builder, a request count and the arguments of
 * the last first page, with which a change of customer or a return after a failure runs it again.
 */
import { useCallback, useEffect, useRef } from 'react';
import type { AppError } from '@/core/errors/AppError';
import { isRecord } from '@/core/errors/isRecord';
import { TransformErrorTimeOut } from '@/core/errors/TransformErrorResponse';
import type { RestMeta, RestResult } from '@/core/rest/RestResult';
import { requestedPage } from './connection';
import { onCustomerChange } from './customerChange';
import { useAlwaysUpdateRef, useAlwaysUpdateState } from './useAlwaysUpdate';
import { useCheckViewModel } from './useCheckViewModel';
import { useOnReturn } from './useOnReturn';
import type { ViewModelListener, ViewModelState } from './ViewModel';
import { checkIsValid, type Validators, withLocalContext } from './validators';

/** A service takes a record of parameters, with an id before it or not. */
type ServiceArguments = [params?: object] | [id: string, params?: object];

interface Builder<Arguments extends ServiceArguments, Answer, Data> extends Validators {
  service: (...args: Arguments) => Promise<RestResult<Answer>>;
  /** Parameters of every request, unless it gives its own. */
  param?: object;
  /** As with `useOperation`, whose queries a sign-in, a sign-out and a return to the screen treat in the same way. */
  isPublic?: boolean;
  /**
   * Not sent again on a return to the screen, nor by a sign-in unless `isPublic` is set too. Its
   * end goes unreported while another screen has the focus.
   */
  isOneOff?: boolean;
  /** What to show while the request runs. */
  optimisticData?: (data: Data | undefined) => Data | undefined;
  listener?: ViewModelListener<Data, RestMeta>;
}

type Transform<Answer, Data> = (data: Answer, meta: RestMeta | undefined) => Data;

type ViewModel<Arguments extends ServiceArguments, Data> = readonly [
  request: (...args: Arguments) => void,
  state: ViewModelState<Data, RestMeta>,
];

function useViewModel<Arguments extends ServiceArguments, Answer, Data>(
  builder: Builder<Arguments, Answer, Data> & { transform: Transform<Answer, Data> },
): ViewModel<Arguments, Data>;
function useViewModel<Arguments extends ServiceArguments, Answer>(
  builder: Builder<Arguments, Answer, NoInfer<Answer>>,
): ViewModel<Arguments, Answer>;
function useViewModel(
  builder: Builder<ServiceArguments, unknown, unknown> & { transform?: Transform<unknown, unknown> },
): ViewModel<ServiceArguments, unknown> {
  const [getState, setState, state] = useAlwaysUpdateState<ViewModelState<unknown, RestMeta>>({});
  const latest = useAlwaysUpdateRef(builder);
  const requests = useRef(0);
  const firstPage = useRef<ServiceArguments>(undefined);
  useCheckViewModel(state, builder.listener, builder);

  const run = useCallback(
    ([first, second]: [first?: string | object, second?: object], isFollowUp: boolean) => {
      const { service, param, transform, optimisticData, validator, errorValidator } = latest.current;
      const held = getState().data;
      // With `param` { limit: 10 }, request('7', { page: 2 }) calls service('7', { limit: 10,
      // page: 2 }).
      const hasId = typeof first === 'string';
      const params = { ...param, ...(hasId ? second : first) };
      // Counted before validation, so parameters that fail it also make a running request's answer
      // obsolete.
      const turn = ++requests.current;
      if (requestedPage(params) === 1 || !firstPage.current)
        firstPage.current = hasId ? [first, second] : [first];

      const localContext = checkIsValid(params, validator);
      if (localContext) {
        setState({ loading: false, error: { localContext } });
        return;
      }

      // The earlier error stays until the request ends, which is why the `useOnReturn` callback
      // tests `loading` first.
      setState({ ...getState(), loading: true, data: optimisticData?.(held) ?? held });
      void (hasId ? service(first, params) : service(params))
        .then(({ data, meta, message }) => {
          // A transform that throws here ends in the `catch` below. Page 2 with [c] turns held [a,
          // b] into [a, b, c]; an answer without `meta` counts as page 1 and replaces what was
          // held.
          const page = transform ? transform(data, meta) : data;
          return { data: (meta?.page ?? 1) > 1 ? appendTo(held, page) : page, meta, message };
        })
        .catch((failure) => ({
          error: {
            ...withLocalContext(toAppError(failure), errorValidator),
            ...(isFollowUp && { isFollowUp }),
          },
        }))
        .then((ended) => {
          // If request 1 ends after request 2 was sent, 1 !== 2 and its outcome is dropped, be it
          // answer or error.
          if (turn === requests.current) setState({ ...ended, loading: false });
        });
    },
    [latest, getState, setState],
  );
  const request = useCallback((...args: ServiceArguments) => run(args, false), [run]);
  const runAgain = useCallback((isFollowUp: boolean) => run(firstPage.current ?? [], isFollowUp), [run]);

  useEffect(
    () =>
      onCustomerChange((isSignedIn) => {
        const { isPublic, isOneOff } = latest.current;
        // Undefined means that nothing was asked, or that a customer change has emptied the state.
        // A public request that has ended is left as it is; one under way is sent again.
        const { loading } = getState();
        if (loading === undefined || (isPublic && !loading)) return;
        if (!isPublic) {
          // Without this, an answer to the former customer's request would still land in the
          // emptied state.
          requests.current += 1;
          setState({});
        }
        if (isPublic || (isSignedIn && !isOneOff)) runAgain(false);
      }),
    [latest, runAgain, getState, setState],
  );

  // A failed validation sets `localContext` without a message, so a return does not repeat it.
  const isMissing = !builder.isOneOff && Boolean(state.error?.message);
  useOnReturn(isMissing ? () => getState().loading || runAgain(true) : undefined);

  return [request, state] as const;
}

function appendTo(held: unknown, page: unknown) {
  return Array.isArray(held) && Array.isArray(page) ? [...held, ...page] : page;
}

// Services reject with an `AppError`. An exception comes from a transform, and its text is not for customers.
function toAppError(failure: unknown): AppError {
  return isRecord(failure) && !(failure instanceof Error) ? failure : TransformErrorTimeOut();
}

/** A hook: the view model over a call of `RestServices`. The latest request wins; later pages are appended. */
export const createViewModel = useViewModel;
