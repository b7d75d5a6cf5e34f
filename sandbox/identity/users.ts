/*
 * Finds the member that a request concerns, by e-mail address or by access token, and reports
 * failure in the identity service's own errors, so callers need no check for a missing member.
 */
import { findMemberByEmail } from '../shop/members';
import { ShopError } from '../shop/ShopError';
import type { Shop } from '../shop/shop';
import { verifyAccessToken } from '../shop/tokens';
import { IdentityError, notAuthorized } from './IdentityError';

/** Names are case-sensitive, as in a user pool that was not told otherwise. */
export function userNamed(shop: Shop, username: string | undefined) {
  const member = findMemberByEmail(shop, username ?? '');
  if (!member) throw new IdentityError('UserNotFoundException', 'User does not exist.');
  return member;
}

/**
 * Any failure to verify becomes a NotAuthorizedException; only the message tells an expired token
 * from an invalid one.
 */
export function bearerOf(shop: Shop, accessToken: string | undefined) {
  try {
    return verifyAccessToken(shop, accessToken ?? '');
  } catch (error) {
    const isExpired = error instanceof ShopError && error.code === 'TOKEN_EXPIRED_ERROR';
    throw notAuthorized(isExpired ? 'Access Token has expired' : 'Invalid Access Token');
  }
}
