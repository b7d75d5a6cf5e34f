import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useCallback, useMemo, useState } from 'react';
import type { LocalContext } from '@/core/errors/AppError';
import { isConnection, rootFields } from './connection';
import type { WriteEffects } from './sendOperation';
import { useAlwaysUpdateRef } from './useAlwaysUpdate';
import { useCheckViewModel } from './useCheckViewModel';
import { type OperationOptions, type Sender, useOperation, type VariablesArgument } from './useOperation';
import type { ViewModelListener, ViewModelState } from './ViewModel';
import { checkIsValid, type Validators, withLocalContext } from './validators';

type RootName<Answer> = Exclude<keyof Answer, '__typename'>;

/** The answer's only root field, or the whole answer when it has several. */
type Root<Answer, Name = RootName<Answer>> = Name extends keyof Answer
  ? RootName<Answer> extends Name
    ? Answer[Name]
    : Answer
  : never;

type Edges<Value> = Value extends null ? undefined : Value extends { edges: infer List } ? List : Value;
type PageInfo<Value> = Value extends { pageInfo?: infer Info } ? NonNullable<Info> : undefined;

/** The `data` of a view model without a transform: the root field, or its edges. */
export type DataOf<Answer> = Edges<Root<Answer>>;
type MetaOf<Answer> = PageInfo<NonNullable<Root<Answer>>>;

interface Builder<Answer, Variables, Data, Meta> extends Validators {
  /** The generated document of a query or mutation. */
  service: TypedDocumentNode<Answer, Variables>;
  /** Its `variables` go with every request that does not give its own. */
  param?: Omit<OperationOptions, 'appendPages'> &
    Sender<NoInfer<Answer>> &
    WriteEffects<NoInfer<Answer>, NoInfer<Variables>> & { variables?: Partial<NoInfer<Variables>> };
  listener?: ViewModelListener<Data, Meta>;
}

type ViewModel<Variables, Data, Meta> = readonly [
  request: (...variables: VariablesArgument<Variables>) => void,
  state: ViewModelState<Data, Meta>,
];

/** What `DataOf` and `MetaOf` say in types. */
function unwrap(answer: object): { data?: unknown; meta?: unknown } {
  const fields = rootFields(answer);
  if (fields.length > 1) return { data: answer };
  const root = fields[0]?.[1] ?? undefined;
  return isConnection(root) ? { data: root.edges, meta: root.pageInfo ?? undefined } : { data: root };
}

function useGraphqlViewModel<Answer extends object, Variables extends OperationVariables, Data>(
  builder: Builder<Answer, Variables, Data, unknown> & { transform: (answer: NoInfer<Answer>) => Data },
): ViewModel<Variables, Data, undefined>;
function useGraphqlViewModel<Answer extends object, Variables extends OperationVariables>(
  builder: Builder<Answer, Variables, NoInfer<DataOf<Answer>>, NoInfer<MetaOf<Answer>>>,
): ViewModel<Variables, DataOf<Answer>, MetaOf<Answer>>;
function useGraphqlViewModel<Data, Meta>(
  builder: Builder<object, OperationVariables, Data, Meta> & { transform?: (answer: object) => Data },
): ViewModel<OperationVariables, Data, Meta> {
  const [send, result] = useOperation(builder.service, { ...builder.param, appendPages: true });
  const [refusal, setRefusal] = useState<{ localContext: LocalContext; over: typeof result }>();
  const latest = useAlwaysUpdateRef({ builder, result });

  const request = useCallback(
    (given?: OperationVariables) => {
      const { builder, result } = latest.current;
      const variables = { ...builder.param?.variables, ...given };
      const localContext = checkIsValid(variables, builder.validator);
      if (localContext) setRefusal({ localContext, over: result });
      else void send(variables);
    },
    [latest, send],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: callers write the transform inline, and `data` must keep its identity
  const shaped = useMemo((): ViewModelState<Data, Meta> => {
    if (!result.data) return {};
    return builder.transform
      ? { data: builder.transform(result.data) }
      : (unwrap(result.data) as ViewModelState<Data, Meta>);
  }, [result.data]);

  const localContext = refusal?.over === result ? refusal.localContext : undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: every new state is reported, so inline rules must not make one
  const state = useMemo(() => {
    const { called, loading, error } = result;
    return {
      ...shaped,
      loading: called ? loading : undefined,
      error: localContext ? { localContext } : error && withLocalContext(error, builder.errorValidator),
    };
  }, [result, shaped, localContext]);

  useCheckViewModel(state, builder.listener, builder.param);
  return [request, state] as const;
}

/** A hook: the view model over a GraphQL operation. It behaves as `useOperation` does, with pages appended. */
export const createGraphqlViewModel = useGraphqlViewModel;
