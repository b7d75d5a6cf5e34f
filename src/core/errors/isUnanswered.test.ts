import type { Fault } from '@sandbox/http/faults';
import { expireTokens } from '@sandbox/shop/tokens';
import { renderHookWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act } from '@testing-library/react-native';
import { useOperation } from '@/core/view-model/useOperation';
import { CheckoutCodDocument } from '@/graphql/generated/operations';

const sandbox = setUpSandbox();

const call = 'checkoutCOD';

beforeEach(() => signIn('verified'));

async function failureOfOrder() {
  const { result } = renderHookWithApp(() => useOperation(CheckoutCodDocument));
  await act(() => result.current[0]({ input: { addressId: 'ad-501', skuList: [] } }));
  return result.current[1].error;
}

const body = { code: 'CLOSED', message: 'Toko tutup' };
const refusal = { message: 'Toko tutup', path: [call], extensions: { code: 'CLOSED', responseBody: body } };
const inside = { ...refusal, path: [call, 'order', 'code'] };
const answer = (errors: unknown, data: unknown = null, status = 200): Fault => ({
  call,
  mode: 'answer',
  status,
  body: { data, errors },
});
const extended = (extensions: object, message = 'Gagal') => answer([{ message, extensions }]);

it.each<[string, true | undefined, Fault]>([
  ['a refusal', undefined, { call, mode: 'refuse', code: 'CLOSED' }],
  ['a refusal with a status', undefined, { call, mode: 'refuse', code: 'CLOSED', status: 400 }],
  [
    'a 4xx with a code like a breakdown',
    undefined,
    { call, mode: 'refuse', code: 'SERVICE_ERROR', status: 422 },
  ],
  [
    'the same in the record',
    undefined,
    extended({ ...refusal.extensions, code: 'CART_ERROR', statusCode: 400 }),
  ],
  ['a refusal with its path', undefined, answer([refusal], { [call]: null })],
  ['an unknown token', undefined, extended({ code: 'UNAUTHORIZED_KEY_ID' })],

  ['a broken connection', true, { call, mode: 'drop' }],
  ['a lost answer', true, { call, mode: 'loseAnswer' }],
  ["a gateway's page", true, { call, mode: 'html' }],
  ["a gateway's JSON", true, { call, mode: 'answer', status: 403, body }],
  ['no body', true, { call, mode: 'answer', body: undefined }],
  ['an empty record', true, { call, mode: 'answer', body: {} }],
  ['null data', true, answer(undefined)],
  ['an empty list of errors', true, answer([], null, 400)],
  ['errors that are no list', true, answer({}, null, 400)],
  ['an error that is null', true, answer([null])],
  ['data that is no record', true, answer(undefined, 'ok')],
  ['a refusal beside such data', true, answer([refusal], 'ok')],
  ['data without the root', true, answer(undefined, {})],
  ['a null root', true, { call, mode: 'nulls' }],
  ['a server fault', true, { call, mode: 'refuse' }],
  ['a service that breaks', true, { call, mode: 'refuse', code: 'SERVICE_UNAVAILABLE' }],
  ['a time-out as a 4xx', true, extended({ ...refusal.extensions, code: 'STOCK_TIMEOUT', statusCode: 400 })],
  [
    'a time-out in another spelling',
    true,
    extended({ ...refusal.extensions, code: 'StockTimedOut', statusCode: 400 }),
  ],
  ['an internal fault without a status', true, { call, mode: 'refuse', code: 'INTERNAL' }],
  ['an internal fault as a 4xx', true, { call, mode: 'refuse', status: 400 }],
  ['a breakdown as a 4xx', true, { call, mode: 'refuse', code: 'SERVICE_UNAVAILABLE', status: 400 }],
  ['a refusal with the status of a fault', true, answer([refusal], { [call]: null }, 500)],
  ['a fault behind the API', true, extended({ ...refusal.extensions, statusCode: 502 })],
  ["the API's own error", true, extended({ code: 'DOWNSTREAM_LOST' })],
  ['an error without a code', true, extended({ statusCode: 422 })],
  ['an error without words', true, extended(refusal.extensions, '')],
  ['an error without extensions', true, answer([{ message: 'Gagal' }])],
  ['a failed field of the order', true, answer([inside])],
  ['a failed field after a refusal', true, answer([refusal, inside])],
  [
    'a token that expires too late',
    true,
    answer([{ ...inside, extensions: { code: 'TOKEN_EXPIRED_ERROR' } }]),
  ],
  ['an order beside an error', true, answer([refusal], { [call]: { order: { code: 'INV1' } } })],
])('%s is unanswered: %s', async (_case, isUnanswered, fault) => {
  sandbox.faults.add(fault);
  const error = await failureOfOrder();
  expect(error).toBeDefined();
  expect(error?.isUnanswered).toBe(isUnanswered);
  expect(sandbox.calls(call)).toHaveLength(1);
});

it('takes a call as refused when only the refresh of its token got no answer', async () => {
  expireTokens(sandbox.shop);
  sandbox.faults.add({ call: 'InitiateAuth', mode: 'html' });
  const error = await failureOfOrder();
  expect(error?.message).toBeDefined();
  expect(error?.isUnanswered).toBeUndefined();
});
