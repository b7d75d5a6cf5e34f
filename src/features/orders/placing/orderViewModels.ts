import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { isRecord } from '@/core/errors/isRecord';
import { OrderGenerateInvoiceSentry, TransactionStatus } from '@/core/reporting/transactions';
import { getCurrentRouteFromState } from '@/core/store/routeLookups';
import { store } from '@/core/store/storeHandle';
import { createGraphqlViewModel, type DataOf } from '@/core/view-model/createGraphqlViewModel';
import type { ViewModelListener } from '@/core/view-model/ViewModel';
import {
  CheckoutCodDocument,
  type CheckoutCodMutation,
  CheckoutEventDocument,
  CheckoutOnlineDropshipDocument,
  CheckoutOnlineStandardDocument,
  CheckoutPickupDocument,
  type CheckoutPickupMutation,
  CheckoutSsdDocument,
  type CheckoutSsdMutation,
} from '@/graphql/generated/operations';
import type { OrderCheck } from './useOrderCheck';
import { useOrderEffects } from './useOrderEffects';

type Listener<Answer> = ViewModelListener<DataOf<Answer> | undefined>;

export type PlacedOrderListener = Listener<CheckoutPickupMutation>;

/** The pay press has opened the trace, perhaps some screens earlier. */
function finishTrace(answer?: unknown): void {
  const isPlaced = isRecord(answer) && (answer.order || answer.isSuccess);
  OrderGenerateInvoiceSentry.finishTransaction(
    getCurrentRouteFromState(store.getState().nav)?.routeName,
    isPlaced ? TransactionStatus.Success : TransactionStatus.Fail,
  );
}

function useOrderViewModel<Answer extends object, Variables extends OperationVariables>(
  service: TypedDocumentNode<Answer, Variables>,
  listener: Listener<NoInfer<Answer>>,
  checkOrder: OrderCheck,
) {
  return createGraphqlViewModel({
    service,
    param: {
      ignoreWhileLoading: true,
      async takeTurn(send) {
        const refusal = await checkOrder();
        return refusal ? { error: refusal } : send();
      },
      ...useOrderEffects(service),
    },
    listener: {
      onSuccess(answer, meta) {
        finishTrace(answer);
        listener.onSuccess?.(answer, meta);
      },
      onError(error) {
        finishTrace();
        listener.onError?.(error);
      },
    },
  });
}

export const useCheckoutPickupViewModel = (checkOrder: OrderCheck, listener: PlacedOrderListener) =>
  useOrderViewModel(CheckoutPickupDocument, listener, checkOrder);

export const useCheckoutOnlineStandardViewModel = (checkOrder: OrderCheck, listener: PlacedOrderListener) =>
  useOrderViewModel(CheckoutOnlineStandardDocument, listener, checkOrder);

export const useCheckoutOnlineDropshipViewModel = (checkOrder: OrderCheck, listener: PlacedOrderListener) =>
  useOrderViewModel(CheckoutOnlineDropshipDocument, listener, checkOrder);

export const useCheckoutEventViewModel = (checkOrder: OrderCheck, listener: PlacedOrderListener) =>
  useOrderViewModel(CheckoutEventDocument, listener, checkOrder);

export const useCheckoutCodViewModel = (checkOrder: OrderCheck, listener: Listener<CheckoutCodMutation>) =>
  useOrderViewModel(CheckoutCodDocument, listener, checkOrder);

export const useCheckoutSsdViewModel = (checkOrder: OrderCheck, listener: Listener<CheckoutSsdMutation>) =>
  useOrderViewModel(CheckoutSsdDocument, listener, checkOrder);
