import { createGraphqlViewModel, type DataOf } from '@/core/view-model/createGraphqlViewModel';
import type { ViewModelListener } from '@/core/view-model/ViewModel';
import {
  CheckoutCodDocument,
  type CheckoutCodMutation,
  CheckoutSsdDocument,
  type CheckoutSsdMutation,
  GetCheckoutCodDataDocument,
  GetOnlineDataDocument,
  type GetOnlineDataMutation,
  ValidateSsdDocument,
  type ValidateSsdMutation,
} from '@/graphql/generated/operations';

type Listener<Answer> = ViewModelListener<DataOf<Answer>>;

const ONE_AT_A_TIME = { ignoreWhileLoading: true };

export const useCheckoutCodViewModel = (listener?: Listener<CheckoutCodMutation>) =>
  createGraphqlViewModel({ service: CheckoutCodDocument, param: ONE_AT_A_TIME, listener });

export const useCheckoutSsdViewModel = (listener?: Listener<CheckoutSsdMutation>) =>
  createGraphqlViewModel({ service: CheckoutSsdDocument, param: ONE_AT_A_TIME, listener });

export const useValidateCheckoutSSDViewModel = (listener?: Listener<ValidateSsdMutation>) =>
  createGraphqlViewModel({ service: ValidateSsdDocument, listener });

export const useGetCheckoutCodData = () => createGraphqlViewModel({ service: GetCheckoutCodDataDocument });

export const useGetShippingData = (listener?: Listener<GetOnlineDataMutation>) =>
  createGraphqlViewModel({ service: GetOnlineDataDocument, listener });
