import { ApolloLink, type DocumentNode, execute, fromError, gql, toPromise } from '@apollo/client';
import {
  AddItemsToCartDocument,
  CheckoutCodDocument,
  CurrentCartDocument,
  UpdateItemFromCartDocument,
} from '@/graphql/generated/operations';
import { retryLink } from './retryLink';

test.each<[string, number, DocumentNode]>([
  ['a query', 3, CurrentCartDocument],
  ['a mutation that sets a value', 3, UpdateItemFromCartDocument],
  ['one that adds', 1, AddItemsToCartDocument],
  ['one that orders', 1, CheckoutCodDocument],
  ['one that nobody has thought about', 1, gql`mutation GiveDeposit { giveDeposit }`],
])('%s is tried %i times', async (_case, attempts, query) => {
  const network = jest.fn(() => fromError<never>(new TypeError('Network request failed')));

  await toPromise(execute(retryLink.concat(new ApolloLink(network)), { query })).catch(() => {});

  expect(network).toHaveBeenCalledTimes(attempts);
});
