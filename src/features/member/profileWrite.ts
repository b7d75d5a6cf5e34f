import type { LoginUser } from '@/core/session/LoginPayload';
import { LoginActions } from '@/core/session/login';
import { store } from '@/core/store/storeHandle';
import { CurrentAuthenticatedMemberDocument } from '@/graphql/generated/operations';
import { ProfileActions } from '@/state/member/profile';

/**
 * The options of a mutation that changes the member, whom both the cache and the `profile` slice hold. The slice
 * takes what `changeOf` finds in the answer at once, as the profile that is loaded next may be lost.
 */
export const profileWrite = <Answer>(changeOf: (answer: Answer) => Partial<LoginUser> | null) => ({
  updates: [CurrentAuthenticatedMemberDocument],
  afterWrite(answer?: Answer) {
    const change = answer && changeOf(answer);
    if (change) store.dispatch(LoginActions.changeUser(change));
    store.dispatch(ProfileActions.getProfileRequest());
  },
});

interface Phone {
  readonly telephone: string | null;
  readonly isPhoneVerified: boolean;
}

/** For the mutations that store a phone number. */
export const phoneWrite = profileWrite<{ updatePhoneCurrentAuthenticatedMember: Phone | null }>(
  ({ updatePhoneCurrentAuthenticatedMember: member }) =>
    member && { phone_number: member.telephone ?? undefined, is_phone_verified: member.isPhoneVerified },
);
