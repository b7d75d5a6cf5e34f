import { expireTokens } from '@sandbox/shop/tokens';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { app, signIn, until } from '@test/testApp';
import { CognitoSignOutActions } from '@/core/session/cognitoSignOut';
import { LoginSelectors } from '@/core/session/login';
import { endpoints } from './endpoints';
import { RestServices } from './RestServices';

const sandbox = setUpSandbox();

const PROFILE = 'GET /v1.6/users/me/profile';
const SEARCH = 'GET /v1.6/products/search';
const token = () => LoginSelectors.getLoginToken(app.state);

it('keeps typed text and ids from reaching another parameter or path', async () => {
  const text = 'a&b=c #1';
  await endpoints.getProductsAutoComplete(text);
  await endpoints.deleteOrders('../users/me', null);
  await RestServices.products.search({ q: text, page: undefined });
  await RestServices.page.tag({ tagId: '1/2' }).catch(() => {});

  expect(sandbox.calls().map(({ name, query }) => [name, query])).toEqual([
    ['GET /v1.6/products/autocomplete', { q: text }],
    ['DELETE /v1.6/orders/..%2Fusers%2Fme', {}],
    [SEARCH, { q: text }],
    ['GET /v1.6/page/tag/1%2F2', { tagId: '1/2' }],
  ]);
});

it("keeps both clients' answers out of the phone's HTTP cache", async () => {
  await Promise.all([endpoints.getStore(), RestServices.products.search({})]);

  const noStore = expect.stringContaining('no-store');
  expect(sandbox.calls().map(({ headers }) => headers['cache-control'])).toEqual([noStore, noStore]);
});

it("drops the null entries of both clients' lists", async () => {
  const data = [null, { id: 1, tags: ['a', null] }];
  sandbox.faults.add({ call: '*', mode: 'answer', body: { data, meta: null } });
  const expected = [{ id: 1, tags: ['a'] }];

  expect((await endpoints.getStore()).data).toEqual({ data: expected, meta: null });
  expect((await RestServices.products.search({})).data).toEqual(expected);
});

it('ends a legacy call without an answer as a record, and logs both lines', async () => {
  phone.records.crashLog.length = 0;
  sandbox.faults.add({ call: '*', mode: 'drop' });

  expect(await endpoints.checkStatus()).toMatchObject({ ok: false, status: null, problem: 'NETWORK_ERROR' });
  expect(phone.records.crashLog).toEqual([
    'REQUEST API: {"method":"get","url":"/apps/check-status"}',
    expect.stringMatching(
      /^RESPONSE API: .*"status":null,"ok":false,"duration":"\d+ms","problem":"NETWORK_ERROR"}$/,
    ),
  ]);
});

it('takes the web page that a redirect ends in for no answer', async () => {
  sandbox.faults.add({ call: '*', mode: 'answer', body: '\n<!doctype html>' });

  expect(await endpoints.postConfirmPayment({}, 'token')).toMatchObject({ ok: false, status: null });
});

it.each([
  ['reads or sets a value', 0, 2],
  ['reads, hours later', 3 * 60 * 60_000, 1],
])('sends a lost call again only if it %s', async (_case, laterMs, writes) => {
  sandbox.faults.add({ call: 'GET /v1.6/stores/group', mode: 'html', times: 1 });
  sandbox.faults.add({ call: '*', mode: 'drop', times: 4 });
  const sending = Promise.all([
    endpoints.checkStatus(),
    endpoints.postLogout({ device_id: 'a' }, 'token'),
    endpoints.getUsersResendVerification('token'),
    endpoints.getStore(),
    RestServices.page.deepLink({ url: 'https://torvak.example/' }),
  ]);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + laterMs);
  const outcomes = await sending;
  clock.mockRestore();

  expect(outcomes.map((outcome) => ('ok' in outcome ? outcome.ok : Boolean(outcome.data)))).toEqual([
    true,
    expect.any(Boolean),
    false,
    true,
    true,
  ]);
  const sent = (name: string) => sandbox.calls(`* /v1.6${name}`).length;
  expect([
    sent('/apps/check-status'),
    sent('/users/logout'),
    sent('/users/resend-email-verification'),
    sent('/stores/group'),
    sent('/v2/page/deeplink'),
  ]).toEqual([2, writes, 1, 2, 2]);
});

it('sends nothing again once its member has left', async () => {
  jest.spyOn(Math, 'random').mockReturnValue(2);
  await signIn('verified', { withProfile: false });
  const calls = ['POST */users/me/device', SEARCH];
  for (const call of calls) sandbox.faults.add({ call, mode: 'drop', times: 1 });
  const outcomes = Promise.allSettled([
    endpoints.postDeviceId({ device_id: 'this-phone' }, token()),
    RestServices.products.search({}),
  ]);
  await until(() => calls.every((call) => sandbox.calls(call).length));
  await new Promise((resolve) => setTimeout(resolve, 100));

  app.dispatch(CognitoSignOutActions.signOutRequest());
  await outcomes;
  expect(calls.map((call) => sandbox.calls(call).length)).toEqual([1, 1]);
});

it.each([401, 422] as const)(
  "sends both clients' calls again after a token is refused with %i, also when that answer is lost",
  async (status) => {
    await signIn('verified', { withProfile: false });
    expireTokens(sandbox.shop, status);

    const release = sandbox.faults.add({ call: 'InitiateAuth', mode: 'hold' });
    const answers = Promise.all([
      endpoints.getUsersMeProfile(token()),
      RestServices.products.search({ limit: 1 }),
    ]);
    const names = [PROFILE, SEARCH];
    await until(() => names.every((name) => sandbox.calls(name)[0]?.status));
    for (const call of names) sandbox.faults.add({ call, mode: 'drop', times: 1 });
    release();

    const [profile, search] = await answers;
    expect(profile.ok).toBe(true);
    expect(search.data).toHaveLength(1);
    for (const name of names) {
      const statuses = sandbox.calls(name).map((call) => call.status);
      expect([statuses.length, statuses[0], statuses.at(-1)]).toEqual([3, status, 200]);
    }
  },
);

it('gives up after one refresh, and refreshes for no other refusal', async () => {
  await signIn('verified', { withProfile: false });
  sandbox.faults.add({ call: 'GET /v1.6/apps/*', mode: 'refuse', status: 422 });
  sandbox.faults.add({
    call: 'GET /v1.6/*',
    mode: 'answer',
    status: 403,
    body: { code: 403, message: 'Dilarang' },
  });

  const [profile, search] = await Promise.all([
    endpoints.getUsersMeProfile(token()),
    RestServices.products.search({}).catch((error) => error),
    endpoints.checkStatus(),
  ]);

  expect(profile).toMatchObject({ ok: false, status: 403, problem: 'CLIENT_ERROR' });
  expect(search).toEqual({ code: 403, message: 'Dilarang' });
  expect([PROFILE, SEARCH, 'GET /v1.6/apps/*'].map((name) => sandbox.calls(name).length)).toEqual([2, 2, 1]);
});
