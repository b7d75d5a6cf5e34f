import {
  type DefaultContext,
  type OperationVariables,
  type TypedDocumentNode,
  useApolloClient,
} from '@apollo/client';
import { isMutationOperation } from '@apollo/client/utilities';
import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef } from 'react';
import type { AppError, ErrorListener } from '@/core/errors/AppError';
import { isUnanswered } from '@/core/errors/isUnanswered';
import { transformError, transformErrorCode } from '@/core/errors/transformError';
import { MEMBER_CHANGED, watchSession } from '@/core/session/sessionWatch';
import { countAbsences } from './appReturns';
import { appendPage, hasSameContent, heldPage, requestedPage, subjectOf } from './connection';
import { onCustomerChange } from './customerChange';
import { followQuery } from './followQuery';
import { sendOperation, type WriteEffects } from './sendOperation';
import { absencesAtRead, onStale } from './staleQueries';
import { useAlwaysUpdateRef, useAlwaysUpdateState } from './useAlwaysUpdate';
import { useCheckViewModel } from './useCheckViewModel';
import { useOnReturn } from './useOnReturn';

/** What a screen hands to a hand-written data hook. */
export interface DataHookListener<Result = void> extends ErrorListener {
  onSuccess?: (result: Result) => void;
}

export interface OperationOptions {
  /**
   * With "cache-first" the first request is answered from the cache if it can be; later ones ask the server.
   * With "no-cache" the answer stays out of the cache.
   */
  fetchPolicy?: 'cache-first' | 'network-only' | 'no-cache';
  /** For the operation's own headers. */
  context?: DefaultContext;
  /** What the caller requests while another request runs is not sent, even within one turn of the event loop. */
  ignoreWhileLoading?: boolean;
  /** A `page` above 1 adds its edges to those held. It is not sent while a request runs, or when it is held already. */
  appendPages?: boolean;
  /** After a request, a change that others make to the query's cache entry counts as a new answer. */
  followCache?: boolean;
  /** The query's answer is the same for every customer, so it outlasts a sign-in and a sign-out. */
  isPublic?: boolean;
  /**
   * The answer only serves the press that asked, so the listeners hear nothing once the customer has left the screen.
   * Any other query is sent again when the customer comes back: loudly if it has failed, and quietly after a while.
   */
  isOneOff?: boolean;
}

type Outcome<Data> = { data: Data; error?: undefined } | { data?: undefined; error: AppError };

export interface Sender<Data> {
  /**
   * Sends each request, also one that the hook repeats by itself, when its turn has come. It fails if its sender has
   * left by then: so a queue of requests ends with the member who set it off.
   */
  takeTurn?: (send: () => Promise<Outcome<Data>>) => Promise<Outcome<Data>>;
}

interface OperationListener<Data, Variables> extends ErrorListener {
  onSuccess?: (data: Data, variables: Variables) => void;
  /** Called in place of `onError` when the shop may have acted on a mutation. */
  onUnanswered?: () => void;
}

interface OperationState<Data, Variables> {
  called: boolean;
  loading: boolean;
  /** A covered screen's request, which is sent once the screen is in front again. */
  isPostponed?: boolean;
  /** A query keeps it through a reload and its failure, unless more than the page has changed. A mutation never does. */
  data?: Data;
  /** The last answer before the latest request: `data ?? previousData` never blanks a list. */
  previousData?: Data;
  error?: AppError;
  /** Those of the latest request. */
  variables?: Variables;
}

export type VariablesArgument<Variables> =
  Record<string, never> extends Variables ? [variables?: Variables] : [variables: Variables];

const IDLE = { called: false, loading: false };

/**
 * Runs a query or mutation on demand, in place of Apollo's own hooks. Each request sends exactly its
 * variables and the latest one wins. The listeners are those of the latest render; they are told once per
 * request, after the screen has drawn the new state, and never after it has closed. So what must follow a
 * mutation belongs in its `WriteEffects`. A query that has been run runs again when a write makes it stale;
 * should that fail, the state says so, but no listener is given a text. After half a minute away from the app it
 * runs again quietly: the state changes, and the listeners hear of it, only if the answer says something new.
 *
 * The request function is stable and never rejects. It resolves to its own outcome even when a later
 * request has overtaken it, and to nothing when it was not sent.
 */
export function useOperation<Data extends object, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options: OperationOptions &
    Sender<NoInfer<Data>> &
    OperationListener<NoInfer<Data>, NoInfer<Variables>> &
    WriteEffects<NoInfer<Data>, NoInfer<Variables>> = {},
) {
  const client = useApolloClient();
  const screen = useContext(NavigationContext);
  const [getState, setState, state] = useAlwaysUpdateState<OperationState<Data, Variables>>(IDLE);
  const latest = useAlwaysUpdateRef({ client, document, options });
  const requests = useRef(0);
  const firstPage = useRef<Variables>(undefined);
  const isAwaited = useRef(false);
  /** The absences before the answer was asked for. */
  const absences = useRef(0);

  /** Gives the outcome of one request, and whether it is still the latest. */
  const send = useCallback(
    async (variables: Variables | undefined, isCacheFirst = false) => {
      const { client, document, options } = latest.current;
      const { takeTurn = (ask) => ask(), context, fetchPolicy } = options;
      const turn = ++requests.current;
      const isLatest = () => turn === requests.current;
      absences.current = countAbsences();
      const hasSenderLeft = watchSession();
      const outcome = await takeTurn(async () => {
        if (hasSenderLeft()) return { error: transformError(MEMBER_CHANGED) };
        try {
          const data = await sendOperation(client, {
            document,
            variables,
            context,
            effects: options,
            isCacheFirst,
            isCached: fetchPolicy !== 'no-cache',
            isLatest,
          });
          return { data };
        } catch (failure) {
          const error = { ...transformError(failure) };
          if (isMutationOperation(document) && isUnanswered(failure)) error.isUnanswered = true;
          if (!isAwaited.current) error.isFollowUp = true;
          return { error };
        }
      });
      return [outcome, isLatest] as const;
    },
    [latest],
  );

  const run = useCallback(
    async (variables: Variables | undefined, kind: 'request' | 'followUp') => {
      const { document, options } = latest.current;
      const before = getState();
      const page = requestedPage(variables);
      const isLaterPage = options.appendPages && page > 1;
      const isRunning = before.loading && !before.isPostponed;
      if (isRunning && (isLaterPage || (options.ignoreWhileLoading && kind === 'request'))) return undefined;
      if (isLaterPage && (!before.data || page <= heldPage(before.data))) return undefined;

      const isReload = !isMutationOperation(document) && subjectOf(variables) === subjectOf(before.variables);
      if (page === 1 || !firstPage.current) firstPage.current = variables;
      // The customer still waits for a request that a follow-up has replaced.
      isAwaited.current = kind === 'request' || (before.loading && isAwaited.current);
      setState({
        called: true,
        loading: true,
        data: isLaterPage || isReload ? before.data : undefined,
        previousData: before.data ?? before.previousData,
        variables,
      });

      const isCacheFirst = options.fetchPolicy === 'cache-first' && !before.called;
      const [outcome, isLatest] = await send(variables, isCacheFirst);
      if (!isLatest()) return outcome;
      const held = isLaterPage ? getState().data : undefined;
      // Who follows the cache may hold the page already, along with what has changed meanwhile.
      if (held && outcome.data) outcome.data = heldPage(held) < page ? appendPage(held, outcome.data) : held;
      setState({ ...getState(), ...outcome, loading: false });
      if (isCacheFirst) absences.current = absencesAtRead(document);
      return outcome;
    },
    [latest, send, getState, setState],
  );

  /** Asks again quietly for what may have changed while the customer was away. */
  const renew = useCallback(async () => {
    const { document, options } = latest.current;
    const { loading, data, error, variables } = getState();
    if (loading || !data || error || options.isOneOff || isMutationOperation(document)) return;
    // What no screen shows can wait, and a list would lose its later pages.
    if (!screen || requestedPage(variables) > 1 || heldPage(data) > 1) return;
    const absencesBefore = absences.current;
    if (absencesBefore === countAbsences()) return;

    const [{ data: news }, isLatest] = await send(variables);
    if (!isLatest()) return;
    if (!news) absences.current = absencesBefore;
    else if (!hasSameContent(news, getState().data)) setState({ ...getState(), data: news });
  }, [screen, latest, send, getState, setState]);

  const request = useCallback(
    async (...[variables]: VariablesArgument<Variables>) => {
      const outcome = await run(variables, 'request');
      // The cache may have answered with what was read before a long absence.
      void renew();
      return outcome;
    },
    [run, renew],
  );

  useEffect(
    () =>
      onStale(document, () => {
        const { called, isPostponed } = getState();
        if (called && !isPostponed && !latest.current.options.isOneOff)
          void run(firstPage.current, 'followUp');
      }),
    [latest, document, run, getState],
  );

  useEffect(
    () =>
      onCustomerChange((isSignedIn) => {
        const { document, options } = latest.current;
        const { called, loading, variables } = getState();
        if (!called || isMutationOperation(document)) return;
        if (options.isPublic) {
          if (loading) void run(firstPage.current, 'followUp');
        } else if (isSignedIn && !options.isOneOff) {
          // A guest who signs in goes on looking at the same things, which may have other prices now.
          const isPostponed = screen?.isFocused() === false;
          isAwaited.current &&= loading;
          requests.current += 1;
          setState({ called, loading: true, isPostponed, variables });
          if (!isPostponed) void run(firstPage.current, 'followUp');
        } else {
          // What a member asked for ends with them.
          requests.current += 1;
          setState(IDLE);
        }
      }),
    [screen, latest, run, getState, setState],
  );

  const isLasting = !isMutationOperation(document) && !options.isOneOff;
  const askAgain = () => {
    const { loading, isPostponed, variables, error } = getState();
    if (isPostponed) void run(firstPage.current, 'followUp');
    // The screen itself may have asked already.
    else if (error?.message && !loading) void run(variables, 'followUp');
    else void renew();
  };
  useOnReturn(state.called && isLasting ? askAgain : undefined);

  const isFollowing = options.followCache === true && state.called;
  const { variables } = state;
  useEffect(() => {
    if (!isFollowing) return undefined;
    return followQuery(client, document, variables, {
      onChange: (data) => {
        // What is shown stays current through a reload, which may be slow or fail. A first load waits for its own answer.
        const held = getState();
        if (held.loading && !held.data) return;
        // A lost page is still missing.
        const lacksPage = requestedPage(held.variables) > heldPage(data);
        setState({ ...held, data, error: lacksPage ? held.error : undefined });
      },
      onIncomplete: () => getState().loading || run(variables, 'followUp'),
    });
  }, [isFollowing, client, document, variables, run, getState, setState]);

  const listener = {
    onSuccess: (data?: Data) => data && options.onSuccess?.(data, variables ?? ({} as Variables)),
    onError(error: AppError) {
      // Without a message there is nothing to show.
      if (error.message === undefined) return;
      if (error.isUnanswered && options.onUnanswered) options.onUnanswered();
      else transformErrorCode(error, options);
    },
  };
  useCheckViewModel(state, listener, options);

  return [request, state] as const;
}
