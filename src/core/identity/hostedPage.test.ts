/*
 * Runs the hosted sign-in from the dispatched action to the resulting auth events, against a
 * sandbox service and a simulated phone. A test takes a link from the page with `outcomeLink`,
 * opens it on the phone and waits for an event with `next`. The lists of pages and events start
 * empty for each test.
 */
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { app, signIn, until } from '@test/testApp';
import { transformErrorResponseCognitoHostUI } from '@/core/errors/transformErrorResponseCognitoHostUI';
import { CognitoSignInActions } from '@/core/session/cognitoSignIn';
import { CognitoSignOutActions } from '@/core/session/cognitoSignOut';
import { translateOrFallback } from '@/i18n/translator';
import { cookies } from '@/platform/cookies';
import { type AuthEvent, authEvents } from './authEvents';
import { IdentitySetup } from './IdentitySetup';
import { identityClient } from './identityClient';

const sandbox = setUpSandbox();

let openedPages: string[];
let events: AuthEvent[];
let stopListening: () => void;

beforeEach(() => {
  openedPages = [];
  events = [];
  // The opener only records the address, so the last entry is the newest visit.
  IdentitySetup.config(true, (_route, { url }) => openedPages.push(url));
  // Listening starts after the configuration, so its `configured` event stays out of the lists
  // that are compared whole.
  stopListening = authEvents.listen((event) => events.push(event));
});

afterEach(() => {
  stopListening();
  jest.restoreAllMocks();
});

/** Opens the hosted page and gives the address behind one of its links. */
async function outcomeLink(testId: string): Promise<string> {
  // Each request plans a new visit that replaces the one before, so links taken earlier no longer
  // match.
  app.dispatch(CognitoSignInActions.signInSocialRequest('Google'));
  const page = await (await fetch(openedPages.at(-1) ?? '')).text();
  // The page escapes `&` as `&#38;`, which has to be undone before the link's query can be parsed.
  return new RegExp(`"${testId}" href="([^"]+)"`).exec(page)?.[1]?.replaceAll('&#38;', '&') ?? '';
}

async function next<Name extends AuthEvent['event']>(name: Name) {
  // Finds the first event of that name since the test began, so it cannot wait for a second one.
  const find = () => events.find((each): each is Extract<AuthEvent, { event: Name }> => each.event === name);
  await until(find);
  return find() as Extract<AuthEvent, { event: Name }>;
}

const failure = async () => transformErrorResponseCognitoHostUI((await next('cognitoHostedUI_failure')).data);

it('signs a social member in, takes the answer only once, and signs out of the page too', async () => {
  const link = await outcomeLink('hostedDirect');
  phone.openLink(link);
  const { data: user } = await next('cognitoHostedUI');
  // The client drops the visit as soon as it accepts a link, so this second opening finds none and
  // emits nothing.
  phone.openLink(link);

  expect(user.attributes).toEqual({
    email: 'maya@example.com',
    email_verified: true,
    name: 'Maya Anggraini',
  });
  expect(events.map(({ event }) => event)).toEqual(['parsingCallbackUrl', 'cognitoHostedUI']);
  expect(await identityClient.currentSession()).toEqual(user.signInUserSession);

  await identityClient.signOut();
  // Signing out does not wait for the logout request, so the test has to.
  await until(() => sandbox.calls('GET /hosted/logout').length);
  // The one page is the sign-in; the sign-out address was fetched instead of shown.
  expect(openedPages).toHaveLength(1);
  expect(phone.records.system).toEqual(['clearCookies', 'clearWebViewCookies']);
});

describe('a linked social account', () => {
  async function tradeFor(email: string) {
    phone.openLink(await outcomeLink('hostedLinked'));
    const { data: userCognito } = await next('cognitoHostedUI');
    // An underscore in the user name marks the social account here, and its absence marks the
    // member.
    expect(userCognito.signInUserSession.idToken.payload['cognito:username']).toContain('_');
    const linking = CognitoSignInActions.signInChangeSocialRequest({ email, userCognito });
    app.dispatch(CognitoSignOutActions.signOutRequest(linking));
  }

  it('is traded for its member through the custom challenge', async () => {
    await tradeFor('rizky@example.com');

    const { data: user } = await next('signIn');
    expect(user.signInUserSession.idToken.payload['cognito:username']).not.toContain('_');
  });

  it('is refused for anybody else, and the cookies are cleared', async () => {
    await tradeFor('budi@example.com');
    // Lets the sign-out clear its cookies first, so that the spy sees only the clearing that
    // follows the refusal.
    await until(() => phone.records.system.length);
    const clearAll = jest.spyOn(cookies, 'clearAll');

    await until(({ cognitoSignIn }) => cognitoSignIn.isFailure);
    expect(clearAll).toHaveBeenCalled();
    await next('signIn_failure');
  });
});

it.each([
  ['hostedRefused', 'user_denied'],
  ['hostedAccessDenied', 'access_denied'],
  ['hostedOtherProvider', 'MULTIPLE_SOCIAL_PROVIDER'],
])('reports %s as %s', async (testId, code) => {
  phone.openLink(await outcomeLink(testId));

  expect((await failure()).code).toBe(code);
});

it('gives the general text when the code cannot be traded', async () => {
  // A dropped request brings no refusal from the service, so the failure gets the general text.
  sandbox.faults.add({ call: 'POST /hosted/oauth2/token', mode: 'drop' });
  phone.openLink(await outcomeLink('hostedDirect'));

  expect((await failure()).message).toBe(translateOrFallback('error.undefined'));
});

it.each(['before', 'after'])('keeps a session begun %s a visit, whatever link comes in', async (when) => {
  // Order decides the path. A sign-in after the visit discards it, so the link is ignored. A visit
  // after the sign-in is still open, so the link is parsed, but its state does not match and it is
  // refused before the stored session is touched.
  if (when === 'after') await outcomeLink('hostedDirect');
  await signIn();
  if (when === 'before') await outcomeLink('hostedDirect');

  phone.openLink('torvak://member/cg_callback?state=anything');

  expect((await identityClient.currentAuthenticatedUser()).attributes.email).toBe('budi@example.com');
  expect(events.some(({ event }) => event === 'parsingCallbackUrl')).toBe(when === 'before');
});

it('takes no answer for a page that was closed', async () => {
  const link = await outcomeLink('hostedDirect');
  // Abandoning goes by address, so it has to be given the page opened last.
  identityClient.abandonVisit(openedPages.at(-1) ?? '');
  phone.openLink(link);

  expect(events).toEqual([]);
});

it.each([
  ['with its own state', false, 0],
  ['under the current state', true, 1],
])("refuses another visit's code %s", async (_, isStateForged, trades) => {
  const foreign = await outcomeLink('hostedDirect');
  // The second visit is now the current one. The pattern runs to the end of the link, so `state`
  // has to be its last parameter.
  const [state = ''] = /state=.*/.exec(await outcomeLink('hostedDirect')) ?? [];

  // With its own state the link fails before any request, hence 0 trades. Under the current state
  // it passes that check, and the one trade is refused because the code belongs to the first
  // visit's verifier.
  phone.openLink(isStateForged ? foreign.replace(/state=.*/, state) : foreign);

  expect((await failure()).code).toBe('invalid_grant');
  expect(sandbox.calls('POST /hosted/oauth2/token')).toHaveLength(trades);
});
