import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { createGraphqlViewModel, type DataOf } from '@/core/view-model/createGraphqlViewModel';
import type { ViewModelListener } from '@/core/view-model/ViewModel';
import {
  CheckoutEventDocument,
  CheckoutOnlineDropshipDocument,
  CheckoutOnlineStandardDocument,
  CheckoutPickupDocument,
  type CheckoutPickupMutation,
} from '@/graphql/generated/operations';

export type PlacedOrderListener = ViewModelListener<DataOf<CheckoutPickupMutation>>;

function useOrderViewModel<Answer extends object, Variables extends OperationVariables>(
  service: TypedDocumentNode<Answer, Variables>,
  listener?: ViewModelListener<NoInfer<DataOf<Answer>>>,
) {
  return createGraphqlViewModel({ service, listener, param: { ignoreWhileLoading: true } });
}

export const useCheckoutPickupViewModel = (listener?: PlacedOrderListener) =>
  useOrderViewModel(CheckoutPickupDocument, listener);

export const useCheckoutOnlineStandardViewModel = (listener?: PlacedOrderListener) =>
  useOrderViewModel(CheckoutOnlineStandardDocument, listener);

export const useCheckoutOnlineDropshipViewModel = (listener?: PlacedOrderListener) =>
  useOrderViewModel(CheckoutOnlineDropshipDocument, listener);

export const useCheckoutEventViewModel = (listener?: PlacedOrderListener) =>
  useOrderViewModel(CheckoutEventDocument, listener);
