import { store } from '@/core/store/storeHandle';
import { CurrentAuthenticatedMemberDocument } from '@/graphql/generated/operations';
import { ProfileActions } from '@/state/member/profile';

/** The options of a mutation that changes the member, whom both the cache and the `profile` slice hold. */
export const profileWrite = {
  updates: [CurrentAuthenticatedMemberDocument],
  afterWrite: () => void store.dispatch(ProfileActions.getProfileRequest()),
};
