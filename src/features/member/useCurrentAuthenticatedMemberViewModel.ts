import { createGraphqlViewModel } from '@/core/view-model/createGraphqlViewModel';
import { CurrentAuthenticatedMemberDocument } from '@/graphql/generated/operations';

/** The signed-in member's record. Nothing is read until the caller runs the request. */
export function useCurrentAuthenticatedMemberViewModel(isNetworkOnly = false) {
  return createGraphqlViewModel({
    service: CurrentAuthenticatedMemberDocument,
    param: { fetchPolicy: isNetworkOnly ? 'network-only' : 'cache-first', followCache: true },
  });
}
