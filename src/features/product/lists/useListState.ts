import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useState } from 'react';
import { useCheckViewModel } from '@/core/view-model/useCheckViewModel';
import { type DataHookListener, type OperationOptions, useOperation } from '@/core/view-model/useOperation';
import type { ProductListState } from './ProductListState';

type Take<Entry, Answer, Variables> = (
  answer: Answer,
  held: ProductListState<Entry> | undefined,
  variables: Variables,
) => ProductListState<Entry>;

/**
 * A list that `take` builds from the answers. The state is absent until a first request has ended; a failure
 * keeps the entries held. The latest request wins, so ask for no later page while `isFetching`.
 */
export function useListState<Entry, Answer extends object, Variables extends OperationVariables>(
  document: TypedDocumentNode<Answer, Variables>,
  take: Take<Entry, NoInfer<Answer>, NoInfer<Variables>>,
  listener?: DataHookListener<NoInfer<Answer>>,
  options?: Pick<OperationOptions, 'fetchPolicy'>,
) {
  const [state, setState] = useState<ProductListState<Entry>>();
  const [request, query] = useOperation(document, { ...options, onError: listener?.onError });
  const [taken, setTaken] = useState(query);

  // Taken while rendering: no frame may show a request as ended beside the list from before it.
  if (taken !== query && !query.loading) {
    setTaken(query);
    if (query.error) setState({ data: [], ...state, loading: false });
    else if (query.data) setState(take(query.data, state, query.variables ?? ({} as Variables)));
  }

  useCheckViewModel(query, { onSuccess: (answer) => answer && listener?.onSuccess?.(answer) });

  // A change of customer empties the query, and a failure must not bring the last one's entries back.
  if (state && !(query.data ?? query.previousData ?? query.error)) setState(undefined);
  return [request, state, { isFetching: query.loading, error: query.error }] as const;
}
