import { expireTokens, revokeRefreshTokens } from '@sandbox/shop/tokens';
import { setUpSandbox } from '@test/sandbox';
import { app, signIn, until } from '@test/testApp';
import { mapToError } from '@/core/errors/mapToError';
import { AppConfigActions } from '@/core/store/appConfig';
import {
  AddPinVerificationCodeDocument,
  GetMemberOtpEmailDocument,
  GetProductListDocument,
  type GetProductListQueryVariables,
} from '@/graphql/generated/operations';

const sandbox = setUpSandbox();

const LIST = 'GetProductList';
const loadList = (variables: GetProductListQueryVariables = { limit: 1 }) =>
  app.client.query({ query: GetProductListDocument, variables, fetchPolicy: 'network-only' });

it('stamps a guest request, and stays in the environment that was booted', async () => {
  await loadList();
  app.dispatch(AppConfigActions.setProduction(false));
  await loadList();

  const [first, second] = sandbox.calls(LIST);
  expect(first?.headers).toMatchObject({
    'cache-control': 'no-store',
    'x-client-platform': 'android',
    'x-client-version': expect.stringMatching(/^1\.0\.0\.\d+$/),
  });
  expect(first?.headers).not.toHaveProperty('authorization');
  expect([first?.environment, second?.environment]).toEqual(['production', 'production']);
});

it('tries a lost transfer three times, but once if it is not safe to repeat', async () => {
  sandbox.faults.add({ call: '*', mode: 'drop' });

  await Promise.allSettled([
    app.client.mutate({ mutation: GetMemberOtpEmailDocument }),
    app.client.mutate({ mutation: AddPinVerificationCodeDocument }),
  ]);

  expect(sandbox.calls('GetMemberOtpEmail')).toHaveLength(3);
  expect(sandbox.calls('AddPINVerificationCode')).toHaveLength(1);
});

it('refreshes an expired token once for all, and sends even an unrepeatable mutation again', async () => {
  await signIn();
  expireTokens(sandbox.shop);
  sandbox.faults.add({ call: 'AddPINVerificationCode', mode: 'refuse', code: 'TOKEN_EXPIRED_ERROR' });

  const [, refused] = await Promise.all([
    loadList(),
    app.client.mutate({ mutation: AddPinVerificationCodeDocument }).catch(mapToError),
  ]);

  const [before, after] = sandbox.calls(LIST).map(({ headers }) => headers.authorization);
  expect(after).toBe(`Bearer ${app.state.login.payload.data?.access_token}`);
  expect(after).not.toBe(before);
  expect(sandbox.calls('AddPINVerificationCode')).toHaveLength(2);
  expect(refused).toMatchObject({ code: 'TOKEN_EXPIRED_ERROR' });
});

it('sends no mutation again that the shop has carried out, or that it refused minutes ago', async () => {
  const call = 'AddPINVerificationCode';
  const requestCode = () => app.client.mutate({ mutation: AddPinVerificationCodeDocument }).catch(() => {});
  const errors = [{ message: 'Token expired', extensions: { code: 'TOKEN_EXPIRED_ERROR' } }];
  const body = { data: { addPINVerificationCode: { __typename: 'PINVerificationCode', id: '1' } }, errors };
  await signIn();
  sandbox.faults.add({ call, mode: 'answer', body, times: 1 });
  await requestCode();
  expect(sandbox.calls(call)).toHaveLength(1);

  expireTokens(sandbox.shop);
  const release = sandbox.faults.add({ call, mode: 'hold' });
  const late = requestCode();
  await until(() => sandbox.calls(call).length === 2);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 120_000);
  release();
  await late;
  clock.mockRestore();
  expect(sandbox.calls(call)).toHaveLength(2);
});

it("fails with the refresh's refusal", async () => {
  await signIn();
  revokeRefreshTokens(sandbox.shop);

  expect(await loadList().catch(mapToError)).toMatchObject({ code: 'RefreshTokenException' });
});

it('caches lists apart by every filter, and each card with its own stock', async () => {
  const filters = [
    { limit: 8, productListSort: 'PRICE_ASC' },
    { limit: 8, productListSort: 'PRICE_DESC' },
  ] as const;
  const sent = [];
  for (const variables of filters) {
    sent.push(
      (await app.client.query({ query: GetProductListDocument, variables, fetchPolicy: 'no-cache' })).data,
    );
    await loadList(variables);
  }

  expect(
    filters.map((variables) => app.client.readQuery({ query: GetProductListDocument, variables })),
  ).toEqual(sent);
});
