/*
 * Binds three generated GraphQL documents to the view-model factory, one hook for each. Two of
 * them accept a listener typed after their mutation's data, while the one for cash on delivery
 * takes none, so its caller relies on what the hook returns.
 */
import { createGraphqlViewModel, type DataOf } from '@/core/view-model/createGraphqlViewModel';
import type { ViewModelListener } from '@/core/view-model/ViewModel';
import {
  GetCheckoutCodDataDocument,
  GetOnlineDataDocument,
  type GetOnlineDataMutation,
  ValidateSsdDocument,
  type ValidateSsdMutation,
} from '@/graphql/generated/operations';

type Listener<Answer> = ViewModelListener<DataOf<Answer>>;

export const useValidateCheckoutSSDViewModel = (listener?: Listener<ValidateSsdMutation>) =>
  createGraphqlViewModel({ service: ValidateSsdDocument, listener });

export const useGetCheckoutCodData = () => createGraphqlViewModel({ service: GetCheckoutCodDataDocument });

export const useGetShippingData = (listener?: Listener<GetOnlineDataMutation>) =>
  createGraphqlViewModel({ service: GetOnlineDataDocument, listener });
