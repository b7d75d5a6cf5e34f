/*
 * Signs members in and describes the bearer of an access token. InitiateAuth chooses the flow: a
 * password or a refresh token is answered with tokens at once, while CUSTOM_AUTH opens a challenge
 * and returns its session and PIN. RespondToAuthChallenge completes that second path, finding the
 * open challenge by its session in a map kept per shop.
 */
import { randomInt, randomUUID } from 'node:crypto';
import { MAX_WRONG_PASSWORDS, type Member } from '../shop/members';
import { defineState, type Shop } from '../shop/shop';
import { issueTokens, refreshTokens, TOKEN_LIFETIME_SECONDS, type Tokens } from '../shop/tokens';
import { IdentityError, notAuthorized } from './IdentityError';
import { bearerOf, userNamed } from './users';

type Parameters = Partial<Record<string, string>>;

/**
 * Keyed by session id. An entry lives from the opening of a challenge to the first answer that
 * names it.
 */
const challenges = defineState(() => new Map<string, { member: Member; secretPin: string }>());

const wrongCredentials = () => notAuthorized('Incorrect username or password.');

/**
 * The refresh token is optional: the refresh flow leaves it out, and JSON then omits the undefined
 * field.
 */
const authenticated = (tokens: Omit<Tokens, 'refreshToken'> & Partial<Tokens>) => ({
  ChallengeParameters: {},
  AuthenticationResult: {
    AccessToken: tokens.accessToken,
    IdToken: tokens.idToken,
    RefreshToken: tokens.refreshToken,
    ExpiresIn: TOKEN_LIFETIME_SECONDS,
    TokenType: 'Bearer',
  },
});

function signInWithPassword(shop: Shop, { USERNAME, PASSWORD }: Parameters) {
  const member = userNamed(shop, USERNAME);
  // Comes before the comparison, so once the limit is reached even the right password is refused.
  // Below it, a miss adds one and a success sets the count back to 0.
  if (member.wrongPasswords >= MAX_WRONG_PASSWORDS) throw notAuthorized('Password attempts exceeded');
  if (PASSWORD !== member.password) {
    member.wrongPasswords += 1;
    throw wrongCredentials();
  }
  member.wrongPasswords = 0;
  return authenticated(issueTokens(shop, member));
}

function refresh(shop: Shop, { REFRESH_TOKEN = '' }: Parameters) {
  const tokens = refreshTokens(shop, REFRESH_TOKEN);
  if (!tokens) throw notAuthorized('Refresh Token has expired');
  // The refresh token is held back from the answer, which carries only the new access and id
  // tokens.
  return authenticated({ accessToken: tokens.accessToken, idToken: tokens.idToken });
}

function challenge(shop: Shop, { USERNAME }: Parameters) {
  const member = userNamed(shop, USERNAME);
  // The upper bound is exclusive, so the PIN runs from 100000 to 999999 and has six digits in
  // every case. It is kept as text because the answer is compared with ===.
  const secretPin = String(randomInt(100_000, 1_000_000));
  const session = randomUUID();
  challenges(shop).set(session, { member, secretPin });
  return {
    ChallengeName: 'CUSTOM_CHALLENGE',
    ChallengeParameters: { USERNAME: member.username, SECRET_PIN: secretPin },
    Session: session,
  };
}

/**
 * The answer is a JSON object inside a string. Missing or malformed text fails to parse and counts
 * as wrong credentials, while "null" spreads to an empty object whose fields then match nothing.
 */
function readAnswer(answer = ''): Parameters {
  try {
    return { ...JSON.parse(answer) };
  } catch {
    throw wrongCredentials();
  }
}

export const signInActions = {
  InitiateAuth(shop: Shop, body: { AuthFlow: string; AuthParameters?: Parameters }) {
    const parameters = body.AuthParameters ?? {};
    switch (body.AuthFlow) {
      case 'USER_PASSWORD_AUTH':
        return signInWithPassword(shop, parameters);
      case 'REFRESH_TOKEN_AUTH':
        return refresh(shop, parameters);
      case 'CUSTOM_AUTH':
        return challenge(shop, parameters);
      default:
        throw new IdentityError(
          'InvalidParameterException',
          `${body.AuthFlow} is not enabled for the client.`,
        );
    }
  },

  /** The answer must hold the challenge's PIN and the tokens of a social account linked to that member. */
  RespondToAuthChallenge(shop: Shop, body: { Session: string; ChallengeResponses?: Parameters }) {
    const open = challenges(shop).get(body.Session);
    // Removed before the answer is judged, so a session allows one try, right or wrong.
    challenges(shop).delete(body.Session);
    if (!open) throw notAuthorized('Invalid session for the user.');

    const answer = readAnswer(body.ChallengeResponses?.ANSWER);
    const social = bearerOf(shop, answer.ACCESS_TOKEN);
    // The PIN ties the answer to this challenge, and the two tokens must belong together and to
    // the same member. The last test demands a token issued under another name than the member's
    // own, as the hosted page does for linked accounts, such as Google_7.
    const isProven =
      answer.SECRET_PIN === open.secretPin &&
      answer.ID_TOKEN === social.idToken &&
      social.member === open.member &&
      social.username !== open.member.username;
    if (!isProven) throw wrongCredentials();
    return authenticated(issueTokens(shop, open.member));
  },

  GetUser(shop: Shop, body: { AccessToken: string }) {
    const { member, username } = bearerOf(shop, body.AccessToken);
    // Here sub is the member's own username, while Username below comes from the token and may be
    // that of a linked account. Attribute values are text, so a verified address is sent as
    // "true".
    const attributes = {
      sub: member.username,
      email: member.email,
      email_verified: String(member.isEmailVerified),
      name: member.name,
    };
    return {
      Username: username,
      UserAttributes: Object.entries(attributes).map(([Name, Value]) => ({ Name, Value })),
    };
  },
};
