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

const passedOn = (statusCode: number) => ({ errors: [{ message: 'Failed', extensions: { statusCode } }] });

const failedAt = (...path: string[]) => ({ data: null, errors: [{ message: 'Failed', path }] });

it.each<[string, true | undefined, Fault]>([
  ['a broken connection', true, { call, mode: 'drop' }],
  ['a lost answer', true, { call, mode: 'loseAnswer' }],
  ["a gateway's page", true, { call, mode: 'html' }],
  ["a gateway's JSON", true, { call, mode: 'answer', status: 504, body: { message: 'Timed out' } }],
  ['a silent service behind the API', true, { call, mode: 'answer', body: passedOn(504) }],
  ['a failed field of the order', true, { call, mode: 'answer', body: failedAt(call, 'order', 'code') }],
  ['a null root', true, { call, mode: 'nulls' }],
  ['null data', true, { call, mode: 'answer', body: { data: null } }],
  ['an empty record', true, { call, mode: 'answer', body: {} }],
  ['data without the root', true, { call, mode: 'answer', body: { data: {} } }],
  ['no body', true, { call, mode: 'answer', body: undefined }],
  ['a refusal', undefined, { call, mode: 'refuse', code: 'CLOSED' }],
  ['a refusal with a status', undefined, { call, mode: 'refuse', code: 'CLOSED', status: 400 }],
  ['a refusal with its path', undefined, { call, mode: 'answer', body: failedAt(call) }],
  ['a refusal behind the API', undefined, { call, mode: 'answer', body: passedOn(422) }],
])('%s is unanswered: %s', async (_case, isUnanswered, fault) => {
  sandbox.faults.add(fault);
  const error = await failureOfOrder();
  expect(error?.message).toBeDefined();
  expect(error?.isUnanswered).toBe(isUnanswered);
});

it('takes a call as refused when only the refresh of its token got no answer', async () => {
  expireTokens(sandbox.shop);
  sandbox.faults.add({ call: 'InitiateAuth', mode: 'html' });
  const error = await failureOfOrder();
  expect(error?.message).toBeDefined();
  expect(error?.isUnanswered).toBeUndefined();
});
