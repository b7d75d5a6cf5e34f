import { createHmac, randomBytes, randomUUID } from 'node:crypto';
import { findMemberById, type Member } from './members';
import { ShopError } from './ShopError';
import { defineState, type Shop } from './shop';

export const TOKEN_LIFETIME_SECONDS = 3600;

/** The statuses with which the REST APIs refuse an expired token. */
type RefusalStatus = 401 | 403 | 422;

/** One sign-in, which lasts as long as its refresh token. */
interface Session {
  readonly memberId: number;
  /** The identity that signed in: the member's own, or a linked social account's. */
  readonly username: string;
  readonly refreshToken: string;
  isRefreshable: boolean;
}

interface Grant {
  readonly session: Session;
  readonly idToken: string;
  expiresAt: number;
  expiredStatus: RefusalStatus;
}

export interface Tokens {
  accessToken: string;
  idToken: string;
  refreshToken: string;
}

/** A route's or resolver's context. */
interface Caller {
  shop: Shop;
  header(name: string): string | undefined;
}

const vault = defineState(() => ({
  signingKey: randomBytes(32),
  sessions: new Map<string, Session>(),
  grants: new Map<string, Grant>(),
}));

function signToken(shop: Shop, claims: object): string {
  const iat = shop.now();
  const content = [
    { alg: 'HS256', typ: 'JWT' },
    { ...claims, iat, exp: iat + TOKEN_LIFETIME_SECONDS, jti: randomUUID() },
  ]
    .map((part) => Buffer.from(JSON.stringify(part)).toString('base64url'))
    .join('.');
  return `${content}.${createHmac('sha256', vault(shop).signingKey).update(content).digest('base64url')}`;
}

function grant(shop: Shop, member: Member, session: Session): Tokens {
  const { username, refreshToken } = session;
  const accessToken = signToken(shop, { token_use: 'access', sub: member.username, username });
  const idToken = signToken(shop, {
    token_use: 'id',
    sub: member.username,
    'cognito:username': username,
    'custom:social_email': member.social?.email,
    email: member.email,
    email_verified: member.isEmailVerified,
    name: member.name,
  });
  const expiresAt = shop.now() + TOKEN_LIFETIME_SECONDS;
  vault(shop).grants.set(accessToken, { session, idToken, expiresAt, expiredStatus: 401 });
  return { accessToken, idToken, refreshToken };
}

export function issueTokens(shop: Shop, member: Member, username = member.username): Tokens {
  const refreshToken = randomBytes(32).toString('base64url');
  const session = { memberId: member.id, username, refreshToken, isRefreshable: true };
  vault(shop).sessions.set(refreshToken, session);
  return grant(shop, member, session);
}

/** Undefined when the refresh token is unknown or revoked. */
export function refreshTokens(shop: Shop, refreshToken: string) {
  const session = vault(shop).sessions.get(refreshToken);
  const member = session?.isRefreshable ? findMemberById(shop, session.memberId) : undefined;
  return session && member && { member, ...grant(shop, member, session) };
}

/** GraphQL answers with the refusal's code, REST with its status and message. */
export function verifyAccessToken(shop: Shop, accessToken: string) {
  if (accessToken.split('.').length !== 3) {
    throw new ShopError('UNAUTHORIZED_KEY_ID', 'jwt malformed', { status: 422 });
  }
  const held = vault(shop).grants.get(accessToken);
  const member = held && findMemberById(shop, held.session.memberId);
  if (!held || !member) throw new ShopError('UNAUTHORIZED_KEY_ID', 'invalid signature', { status: 401 });
  if (held.expiresAt <= shop.now()) {
    const status = held.expiredStatus;
    throw new ShopError('TOKEN_EXPIRED_ERROR', status === 422 ? 'jwt malformed' : 'jwt expired', { status });
  }
  return { member, username: held.session.username, idToken: held.idToken };
}

/** Undefined for a guest. A token that is sent must still be good. */
export function optionalMember({ shop, header }: Caller): Member | undefined {
  const token = header('authorization')?.replace(/^Bearer /, '');
  return token ? verifyAccessToken(shop, token).member : undefined;
}

export function requireMember(caller: Caller): Member {
  const member = optionalMember(caller);
  if (!member) throw new ShopError('AUTH_MIDDLEWARE_UNAUTHORIZED', 'No auth token', { status: 401 });
  return member;
}

export function isDeletedMember({ shop, header }: Caller): boolean {
  const held = vault(shop).grants.get(header('authorization') ?? '');
  return held !== undefined && !findMemberById(shop, held.session.memberId);
}

/** Every access token so far is refused as expired; a refresh mends that. */
export function expireTokens(shop: Shop, status: RefusalStatus = 401): void {
  for (const held of vault(shop).grants.values()) {
    held.expiresAt = 0;
    held.expiredStatus = status;
  }
}

/** As `expireTokens`, and the refresh is refused too. */
export function revokeRefreshTokens(shop: Shop): void {
  expireTokens(shop);
  for (const session of vault(shop).sessions.values()) session.isRefreshable = false;
}

/** Every token so far becomes unknown: GraphQL answers "UNAUTHORIZED_KEY_ID". */
export function revokeTokens(shop: Shop): void {
  vault(shop).sessions.clear();
  vault(shop).grants.clear();
}
