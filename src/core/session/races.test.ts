import { expireTokens, revokeTokens } from '@sandbox/shop/tokens';
import { setUpSandbox } from '@test/sandbox';
import { app, signIn, until } from '@test/testApp';
import { isUnanswered } from '@/core/errors/isUnanswered';
import { TransformErrorResponse } from '@/core/errors/TransformErrorResponse';
import { transformError } from '@/core/errors/transformError';
import { EARLY } from '@/core/graphql/earlyAnswerLink';
import { endpoints } from '@/core/rest/endpoints';
import { RestServices } from '@/core/rest/RestServices';
import {
  CurrentAuthenticatedMemberDocument,
  GetMemberOtpEmailDocument,
} from '@/graphql/generated/operations';
import { translate } from '@/i18n/translator';
import { CognitoSignOutActions } from './cognitoSignOut';
import { LoginSelectors } from './login';

const sandbox = setUpSandbox();

const token = () => LoginSelectors.getLoginToken(app.state);
const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
const signOut = () => app.dispatch(CognitoSignOutActions.signOutRequest());
const refreshes = () =>
  sandbox.calls('InitiateAuth').filter(({ body }) => body.AuthFlow === 'REFRESH_TOKEN_AUTH');

const mutate = (context = {}) => app.client.mutate({ mutation: GetMemberOtpEmailDocument, context });
const readMember = () => app.client.query({ query: CurrentAuthenticatedMemberDocument });
const rethrow = (failure: unknown) => Promise.reject(transformError(failure));

/** By the call's name. Each rejects with what a screen would be given. */
const SENDERS = {
  GetMemberOtpEmail: () => mutate().catch(rethrow),
  '*urrentAuthenticatedMember': () => readMember().catch(rethrow),
  'GET /v1.6/products/search': () => RestServices.products.search({ limit: 1 }),
  'PUT /v1.6/users/me/profile': async () => {
    const answer = await endpoints.putUsersMeProfile({ full_name: 'Nama Baru' }, token());
    if (!answer.ok) throw TransformErrorResponse(answer);
  },
};
const sendAll = () => Promise.allSettled(Object.values(SENDERS).map((send) => send()));
const timesSent = () => Object.keys(SENDERS).map((name) => sandbox.calls(name).length);

it.each([
  ["a member's answer", true, () => {}],
  ["a member's expired token", true, expireTokens],
  ["a member's unknown token", true, revokeTokens],
  ["a guest's refusal", false, () => {}],
])('%s that arrives after the next sign-in reaches nobody', async (_case, isMember, spoil) => {
  if (isMember) await signIn('verified', { withProfile: false });
  const releases = Object.keys(SENDERS).map((call) => sandbox.faults.add({ call, mode: 'hold' }));
  const outcomes = sendAll();
  await until(() => timesSent().every(Boolean));
  spoil(sandbox.shop);
  if (isMember) signOut();
  await signIn('dealer', { withProfile: false });
  const { cognitoSignIn } = app.state;

  for (const release of releases) release();

  expect((await outcomes).map(({ status }) => status)).not.toContain('fulfilled');
  await until(() => sandbox.calls().every(({ status }) => status));
  await pause(100);
  expect(timesSent()).toEqual([1, 1, 1, 1]);
  expect(app.state.cognitoSignIn).toBe(cognitoSignIn);
  expect(app.client.extract()).toEqual({});
});

it.each([
  ['transfer', {}],
  ['early request', EARLY],
])('makes no further attempt at a lost %s once its sender has left', async (_case, context) => {
  await signIn('verified', { withProfile: false });
  sandbox.faults.add({ call: 'GetMemberOtpEmail', mode: 'drop', times: 1 });
  const random = jest.spyOn(Math, 'random').mockReturnValue(0.5);
  const failure = mutate(context).catch(transformError);
  await until(() => sandbox.calls('GetMemberOtpEmail').length);

  signOut();

  expect(await failure).toEqual({});
  await pause(1000);
  random.mockRestore();
  expect(sandbox.calls('GetMemberOtpEmail')).toHaveLength(1);
});

it('gives the next member a refresh of their own while the last one still hangs', async () => {
  await signIn('verified', { withProfile: false });
  expireTokens(sandbox.shop);
  const release = sandbox.faults.add({ call: 'InitiateAuth', mode: 'hold', times: 1 });
  const outcomes = sendAll();
  await until(() => refreshes().length);
  signOut();
  await signIn('dealer', { withProfile: false });
  expireTokens(sandbox.shop);

  expect((await endpoints.getUsersMeProfile(token())).ok).toBe(true);
  release();

  expect((await outcomes).map(({ status }) => status)).not.toContain('fulfilled');
  expect(timesSent()).toEqual([1, 1, 1, 1]);
});

it.each([
  ['answers 502', { mode: 'html' }],
  ['throttles', { mode: 'refuse', code: 'TooManyRequestsException', message: 'Rate exceeded' }],
] as const)(
  'keeps the session while the identity service %s',
  async (_case, fault) => {
    await signIn('verified', { withProfile: false });
    expireTokens(sandbox.shop, 422);
    const lift = sandbox.faults.add({ call: 'InitiateAuth', ...fault });

    const [outcomes, mayHaveActed] = await Promise.all([sendAll(), mutate().catch(isUnanswered)]);

    for (const outcome of outcomes) {
      expect(outcome).toMatchObject({ reason: { message: translate('error.undefined') } });
    }
    expect(mayHaveActed).toBe(false);
    expect(app.state.cognitoSignIn).toMatchObject({
      isFetchingCurrentSession: false,
      isFailureCurrenntSession: false,
    });
    lift();
    expect((await endpoints.getUsersMeProfile(token())).ok).toBe(true);
  },
  30_000,
);
