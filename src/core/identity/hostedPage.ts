/*
 * Builds the addresses of the hosted sign-in and sign-out pages and turns the link that comes back
 * into tokens. `planVisit` makes the secrets, `codeIn` checks the link's state and `finishVisit`
 * sends the verifier with the code, so the same visit must reach all three steps. Failures end in
 * `hostedFailureText`, which encodes them for the failure event.
 */
import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { AppSettings } from '@/config/AppSettings';
import { isRecord } from '@/core/errors/isRecord';
import { translateOrFallback } from '@/i18n/translator';
import { toBase64 } from '@/platform/base64';
import { random } from '@/platform/random';
import type { IdentityConfig } from './awsConfig';
import type { SocialProvider } from './IdentityUser';
import type { TokenTexts } from './userPool';

/** One visit to the hosted page. Its secrets tie the page's answer to this phone's request. */
export interface HostedVisit {
  url: string;
  state: string;
  codeVerifier: string;
}

/**
 * The URL-safe alphabet without padding, which the code challenge requires: a 32-byte hash gives
 * 43 characters instead of 44.
 */
const toBase64Url = (bytes: Uint8Array) =>
  toBase64(bytes).replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');

export function planVisit(
  { oauth, userPoolWebClientId }: IdentityConfig,
  provider: SocialProvider,
): HostedVisit {
  const state = toBase64Url(random.bytes(24));
  // 48 bytes become 64 characters, within the 43 to 128 that a verifier may have. Only its hash
  // goes into the address.
  const codeVerifier = toBase64Url(random.bytes(48));
  const query = new URLSearchParams({
    redirect_uri: oauth.redirectSignIn,
    response_type: oauth.responseType,
    client_id: userPoolWebClientId,
    identity_provider: provider,
    scope: oauth.scope.join(' '),
    state,
    code_challenge: toBase64Url(sha256(utf8ToBytes(codeVerifier))),
    code_challenge_method: 'S256',
  });
  return { url: `${oauth.domain}/oauth2/authorize?${query}`, state, codeVerifier };
}

export function signOutUrl({ oauth, userPoolWebClientId }: IdentityConfig): string {
  const query = new URLSearchParams({ client_id: userPoolWebClientId, logout_uri: oauth.redirectSignOut });
  return `${oauth.domain}/logout?${query}`;
}

/** A failure in one of the two wordings of the hosted page, which the error mapping takes apart. */
class HostedRefusal extends Error {}

const FAILED_WITH = ' failed with error ';

const failedWith = (reason: string) => new HostedRefusal(`Sign-in${FAILED_WITH}${reason}`);

function refusalIn(answer: URLSearchParams, error: string): HostedRefusal {
  const description = answer.get('error_description') || translateOrFallback('error.undefined');
  // A description in neither wording gets the code appended: `Denied` with `access_denied` becomes
  // `Denied; error=access_denied`.
  const hasReason = description.includes(FAILED_WITH) || description.includes('; ');
  return new HostedRefusal(hasReason ? description : `${description}; error=${error}`);
}

export function hostedFailureText(failure: unknown): string {
  // Network errors, time-outs and unusable answers are not refusals, so their own text is replaced
  // by the general one.
  const refusal =
    failure instanceof HostedRefusal ? failure : failedWith(translateOrFallback('error.undefined'));
  // Spaces become `+` before encoding, so `a b` ends as `a%2Bb` and the reader must undo both
  // steps.
  return encodeURIComponent(refusal.message.replaceAll(' ', '+'));
}

async function postForm(url: string, form: Record<string, string>): Promise<unknown> {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), AppSettings.apiTimeout);
  try {
    const response = await fetch(url, {
      method: 'POST',
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      body: new URLSearchParams(form).toString(),
      signal: abort.signal,
    });
    // Awaited here so that the time-out also covers reading the body; otherwise `finally` would
    // stop the timer too early.
    return await response.json();
  } finally {
    clearTimeout(timer);
  }
}

/** The code in the link with which the page came back. Throws for a refusal, and for a link of another visit. */
export function codeIn(link: string, visit: HostedVisit): string {
  // A link without a query gives no parameters, so it fails the state check.
  const answer = new URLSearchParams(/\?([^#]*)/.exec(link)?.[1]);
  // Checked before the error, so a link from elsewhere cannot put its own message in front of the
  // customer.
  if (answer.get('state') !== visit.state) throw failedWith('invalid_grant');
  const error = answer.get('error');
  if (error) throw refusalIn(answer, error);
  return answer.get('code') ?? '';
}

/** Trades the page's code for tokens. */
export async function finishVisit(
  config: IdentityConfig,
  visit: HostedVisit,
  code: string,
): Promise<TokenTexts> {
  const body = await postForm(`${config.oauth.domain}/oauth2/token`, {
    grant_type: 'authorization_code',
    code,
    client_id: config.userPoolWebClientId,
    redirect_uri: config.oauth.redirectSignIn,
    code_verifier: visit.codeVerifier,
  });
  // The HTTP status is not consulted; a body that is no object leaves all four undefined and ends
  // in the error below.
  const { access_token, id_token, refresh_token, error: refusal } = isRecord(body) ? body : {};
  if (refusal === 'invalid_grant') throw failedWith(refusal);
  if (typeof access_token !== 'string' || typeof id_token !== 'string' || typeof refresh_token !== 'string') {
    throw new Error('The identity service sent no tokens');
  }
  return { AccessToken: access_token, IdToken: id_token, RefreshToken: refresh_token };
}
