import { ApolloLink, type DocumentNode, execute, fromError, gql, toPromise } from '@apollo/client';
import { phone } from '@test/sdk/phone';
import { AppState } from 'react-native';
import {
  AddItemsToCartDocument,
  CheckoutCodDocument,
  CurrentCartDocument,
  UpdateItemFromCartDocument,
} from '@/graphql/generated/operations';
import { retryLink } from './retryLink';

const HOURS = 3 * 60 * 60_000;

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each<[string, number, DocumentNode, number?]>([
  ['a query', 3, CurrentCartDocument],
  ['a mutation that sets a value', 3, UpdateItemFromCartDocument],
  ['a query that fails hours later', 3, CurrentCartDocument, HOURS],
  ['a mutation that sets a value, and fails hours later', 1, UpdateItemFromCartDocument, HOURS],
  ['one that adds', 1, AddItemsToCartDocument],
  ['one that orders', 1, CheckoutCodDocument],
  ['one that nobody has thought about', 1, gql`mutation GiveDeposit { giveDeposit }`],
])('%s is tried %i times', async (_case, attempts, query, laterMs = 0) => {
  const failedAt = Date.now() + laterMs;
  const network = jest.fn(() => {
    jest.spyOn(Date, 'now').mockReturnValue(failedAt);
    return fromError<never>(new TypeError('Network request failed'));
  });

  await toPromise(execute(retryLink.concat(new ApolloLink(network)), { query })).catch(() => {});

  expect(network).toHaveBeenCalledTimes(attempts);
});

test.each([
  ['a read keeps its pauses', 1, CurrentCartDocument],
  ['a write is sent again at once', 3, UpdateItemFromCartDocument],
])('while the customer looks away, %s', async (_case, attempts, query) => {
  jest.useFakeTimers();
  jest.spyOn(Math, 'random').mockReturnValue(0.1);
  const network = jest.fn(() => fromError<never>(new TypeError('Network request failed')));

  toPromise(execute(retryLink.concat(new ApolloLink(network)), { query })).catch(() => {});
  // Lets the first pause begin.
  await jest.advanceTimersByTimeAsync(0);
  jest.replaceProperty(AppState, 'currentState', 'inactive');
  phone.setAppState('inactive');
  await jest.advanceTimersByTimeAsync(20);
  expect(network).toHaveBeenCalledTimes(attempts);
});
