/*
 * Turns a short description of a visit into the seed that the page applies before the application
 * starts. The shop itself issues the member's tokens, so the session belongs to the same sandbox
 * that the test runs against.
 */
import { BRANCH_GROUPS, type GroupId } from '@sandbox/shop/branches';
import { demoMember, type MemberKey } from '@sandbox/shop/members';
import type { Shop } from '@sandbox/shop/shop';
import { issueTokens } from '@sandbox/shop/tokens';
import type { VirtualDeviceOptions } from '@/platform/virtual-device/types';
import type { Seed } from './driver';

export interface ShopVisit extends Partial<Pick<Seed, 'storage' | 'slices'>> {
  /** The demo member who is signed in; a guest without it. */
  member?: MemberKey;
  group?: GroupId;
  device?: Partial<VirtualDeviceOptions>;
}

function sessionOf(shop: Shop, key: MemberKey): Seed['session'] {
  const member = demoMember(shop, key);
  const { accessToken, idToken, refreshToken } = issueTokens(shop, member);
  return {
    username: member.username,
    attributes: { email: member.email, email_verified: member.isEmailVerified, name: member.name },
    tokens: { AccessToken: accessToken, IdToken: idToken, RefreshToken: refreshToken },
  };
}

export function seedFor(
  shop: Shop,
  { member, group = 'jabodetabek', storage, slices = {} }: ShopVisit,
): Seed {
  // The visit starts at the group's first branch. The visit's own storage is spread last, so it
  // can override the branch or the answered reminder; without a member the session stays
  // undefined.
  const branchId = BRANCH_GROUPS.find(({ id }) => id === group)?.branches[0]?.id ?? '';
  return {
    // The home's reminder to verify the phone counts as answered.
    storage: { branch_group_id: group, branch_id: branchId, VERIFY_PHONE_NUMBER: 'true', ...storage },
    slices,
    session: member && sessionOf(shop, member),
  };
}
