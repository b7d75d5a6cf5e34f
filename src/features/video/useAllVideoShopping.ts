import { createGraphqlViewModel } from '@/core/view-model/createGraphqlViewModel';
import { AllVideoShoppingDocument } from '@/graphql/generated/operations';

/** The feed's first videos, with no more than a thumbnail needs. */
export function useAllVideoShopping() {
  return createGraphqlViewModel({ service: AllVideoShoppingDocument });
}
