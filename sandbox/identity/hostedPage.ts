/*
 * Plays the hosted sign-in page of an OAuth 2 authorization code flow with PKCE. The authorize
 * route renders a page of links to the application's callback, one for each member with a social
 * account and one for each refusal. A member's link carries a fresh code, stored with the client's
 * challenge in a map kept per shop. The token route looks the code up there and trades it for
 * tokens, so a code has to come from the page before it can be redeemed.
 */
import { createHash, randomUUID } from 'node:crypto';
import { Router } from 'express';
import { contextOf } from '../http/area';
import { allMembers, type Member } from '../shop/members';
import { ShopError } from '../shop/ShopError';
import { defineState, type Shop } from '../shop/shop';
import { issueTokens, TOKEN_LIFETIME_SECONDS } from '../shop/tokens';

/**
 * Serves as the base of the page's links and must equal the redirect_uri both when the page is
 * requested and when a code is redeemed.
 */
const CALLBACK = 'torvak://member/cg_callback';

const PROVIDER_NAMES = new Map([
  ['Facebook', 'Facebook'],
  ['Google', 'Google'],
  ['SignInWithApple', 'Apple'],
]);

/** By test id: the link's text and the description that the service sends back. */
const REFUSALS = {
  hostedRefused: ['Tolak', 'Permissions error; error=user_denied'],
  hostedAccessDenied: ['Tolak akses email', 'Permissions error; error=access_denied'],
  hostedNoEmail: ['Akun tanpa email', 'PreSignUp failed with error MISSING_SOCIAL_EMAIL_ATTRIBUTE.'],
  hostedOtherProvider: ['Akun dari penyedia lain', 'PreSignUp failed with error MULTIPLE_SOCIAL_PROVIDER.'],
  hostedJustConnected: ['Hubungkan akun baru', 'PreSignUp failed with error AUTO_RETRY_EXTERNAL_LOGIN.'],
} as const;

/**
 * What a code stands for between the two requests. The tokens are issued under username, while
 * clientId and codeChallenge are what the redeeming request has to match.
 */
interface Authorization {
  member: Member;
  username: string;
  clientId: string;
  codeChallenge: string;
}

const authorizations = defineState(() => new Map<string, Authorization>());

/**
 * Turns the four signs into numeric entities in a single pass, so the & of a new entity is not
 * escaped again: "a<b" becomes "a&#60;b".
 */
const escapeHtml = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

function outcome(testId: string, label: string, answer: Record<string, string>): string {
  // URLSearchParams encodes the values, and escaping then covers the & between the pairs, which
  // would otherwise stand bare in the attribute.
  const href = escapeHtml(`${CALLBACK}?${new URLSearchParams(answer)}`);
  return `<a data-testid="${testId}" href="${href}">${escapeHtml(label)}</a>`;
}

function signInPage(shop: Shop, query: URLSearchParams): string {
  const provider = query.get('identity_provider') ?? '';
  const state = query.get('state') ?? '';
  const clientId = query.get('client_id');
  const codeChallenge = query.get('code_challenge');
  // Only the code flow with an S256 challenge is served. This runs before the accounts are listed,
  // so a refused request leaves no codes behind.
  const isSound =
    PROVIDER_NAMES.has(provider) &&
    query.get('redirect_uri') === CALLBACK &&
    query.get('response_type') === 'code' &&
    query.get('code_challenge_method') === 'S256';
  if (!isSound || !clientId || !codeChallenge) throw new ShopError('BAD_REQUEST', 'invalid_request');

  // Returning an empty array drops a member without a social account, so flatMap filters and maps
  // in one go.
  const accounts = allMembers(shop).flatMap((member) => {
    if (!member.social) return [];
    const { isLinked } = member.social;
    const code = randomUUID();
    // A linked account signs in under a name of its own, such as Google_7 for the member with id
    // 7. RespondToAuthChallenge depends on that name differing from the member's username.
    const username = isLinked ? `${provider}_${member.id}` : member.username;
    authorizations(shop).set(code, { member, username, clientId, codeChallenge });
    const label = `Lanjutkan sebagai ${member.name}`;
    return outcome(isLinked ? 'hostedLinked' : 'hostedDirect', label, { code, state });
  });
  const refusals = Object.entries(REFUSALS).map(([testId, [label, description]]) =>
    outcome(testId, label, { error_description: description, state, error: 'invalid_request' }),
  );
  const title = `Masuk dengan ${PROVIDER_NAMES.get(provider)}`;

  return `<!doctype html>
<html lang="id">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  body { margin: 24px; font: 15px system-ui, sans-serif; color: #1f2933; }
  h1 { font-size: 20px; }
  h2 { margin-top: 28px; font-size: 13px; color: #616e7c; }
  a { display: block; margin: 8px 0; padding: 12px 16px; border: 1px solid #cbd2d9; border-radius: 8px;
      color: inherit; text-decoration: none; }
</style>
<h1>${title}</h1>
${accounts.join('\n')}
<h2>Hasil lain</h2>
${refusals.join('\n')}
</html>`;
}

/** A code is good for one try, by the client that holds the verifier of its challenge. */
function redeem(shop: Shop, form: Partial<Record<string, string>>): Authorization | undefined {
  const { code = '', code_verifier: verifier = '' } = form;
  const authorization = authorizations(shop).get(code);
  // Deleted before the checks, so a failed try uses the code up as well.
  authorizations(shop).delete(code);
  // The verifier's SHA-256 digest in base64url must equal the challenge given to the page. For an
  // unknown code the right-hand side is undefined, which no digest equals, so the result is false
  // even if client_id is missing too.
  const isProven =
    form.grant_type === 'authorization_code' &&
    form.redirect_uri === CALLBACK &&
    form.client_id === authorization?.clientId &&
    createHash('sha256').update(verifier).digest('base64url') === authorization?.codeChallenge;
  return isProven ? authorization : undefined;
}

export const hostedRoutes = Router()
  .get('/hosted/oauth2/authorize', (request, response) => {
    const { shop } = contextOf(response);
    // The request's url is only a path with a query, and the URL constructor needs an origin to
    // parse it.
    response.type('html').send(signInPage(shop, new URL(request.url, shop.origin).searchParams));
  })
  .post('/hosted/oauth2/token', (request, response) => {
    const { shop } = contextOf(response);
    const authorization = redeem(shop, request.body ?? {});
    if (!authorization) {
      response.status(400).json({ error: 'invalid_grant' });
      return;
    }
    const tokens = issueTokens(shop, authorization.member, authorization.username);
    response.json({
      access_token: tokens.accessToken,
      id_token: tokens.idToken,
      refresh_token: tokens.refreshToken,
      expires_in: TOKEN_LIFETIME_SECONDS,
      token_type: 'Bearer',
    });
  })
  // The real page redirects to the application's scheme, which a browser's fetch reports as an error.
  .get('/hosted/logout', (_request, response) => {
    response.sendStatus(204);
  });
