import { type DataHookListener, useOperation } from '@/core/view-model/useOperation';
import { AllOrderStatusListDocument, type AllOrderStatusListQuery } from '@/graphql/generated/operations';

/** The order types with their statuses. The server is asked only until it has answered once. */
export function useAllOrderStatusList(
  listener?: DataHookListener<AllOrderStatusListQuery['allOrderStatusList']>,
) {
  const [send, { loading, data, error }] = useOperation(AllOrderStatusListDocument, {
    fetchPolicy: 'cache-first',
    ignoreWhileLoading: true,
    onSuccess: ({ allOrderStatusList }) => listener?.onSuccess?.(allOrderStatusList),
    onError: listener?.onError,
  });

  const getAllOrderStatusList = () => {
    if (!data) void send();
  };
  return [getAllOrderStatusList, { loading, data: data?.allOrderStatusList, error }] as const;
}
