/*
 * Wraps the check of a deal in a view model. An answer can still say no, so callers have to look
 * at `isValid` and not just at success.
 */
import { createGraphqlViewModel } from '@/core/view-model/createGraphqlViewModel';
import type { ViewModelListener } from '@/core/view-model/ViewModel';
import { ValidateCheckoutSpecialEventDocument } from '@/graphql/generated/operations';

/** Asks whether a flash-sale deal may still be bought. */
export function useValidateCheckoutEvent(listener?: ViewModelListener<{ isValid: boolean }>) {
  return createGraphqlViewModel({
    service: ValidateCheckoutSpecialEventDocument,
    param: { isOneOff: true },
    listener,
  });
}
