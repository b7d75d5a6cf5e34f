import { type DocumentNode, type OperationVariables, useApolloClient } from '@apollo/client';
import { isRecord } from '@/core/errors/isRecord';
import { rootFields } from '@/core/view-model/connection';
import type { WriteEffects } from '@/core/view-model/sendOperation';
import { markStale } from '@/core/view-model/staleQueries';
import { dropOrderedLines } from '@/features/cart/dropOrderedLines';
import {
  AllDepositBalancesDocument,
  AllOrdersDocument,
  CheckoutEventDocument,
  CurrentCartDocument,
} from '@/graphql/generated/operations';

const outdates = [AllOrdersDocument, AllDepositBalancesDocument];

const isPlaced = (answer: object) =>
  rootFields(answer).some(
    ([, root]) => isRecord(root) && (root.order || root.depositActivityId || root.isSuccess),
  );

/** What an order does to the rest of the application. A flash sale leaves the cart alone. */
export function useOrderEffects(order: DocumentNode): WriteEffects<object, OperationVariables> {
  const { cache } = useApolloClient();
  if (order === CheckoutEventDocument) return { outdates };
  return {
    outdates,
    updates: [CurrentCartDocument],
    afterWrite(answer, { input } = {}) {
      if (answer && isPlaced(answer)) dropOrderedLines(cache, input.skuList ?? input.items);
      // An answer that names no order does not prove that there is none.
      else if (answer) markStale(CurrentCartDocument);
    },
  };
}
