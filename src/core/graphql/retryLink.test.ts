import { ApolloLink, type DocumentNode, execute, fromError, toPromise } from '@apollo/client';
import { getOperationName, isMutationOperation } from '@apollo/client/utilities';
import * as operations from '@/graphql/generated/operations';
import { retryLink } from './retryLink';

// A new mutation fails this test until it is listed either here or as unrepeatable.
const SAFE_TO_REPEAT = {
  readsOrChecks: [
    'getCheckoutOptions',
    'GetOnlineData',
    'GetCheckoutCodData',
    'GetMemberOtp',
    'GetMemberOtpEmail',
    'ValidateCheckoutOption',
    'ValidateCheckoutSpecialEvent',
    'ValidateCheckoutVoucher',
    'ValidateDeleteAuthenticatedMember',
    'ValidatePhoneNumber',
    'ValidateSsd',
  ],
  setsAValue: [
    'updateItemFromCart',
    'deleteItemsFromCart',
    'UpdateMemberAddress',
    'UpdatePrimaryMemberAddress',
    'DeleteMemberAddress',
    'updateNameCurrentAuthenticatedMember',
    'updatePhoneCurrentAuthenticatedMember',
    'addProductSKUToWatchlist',
    'removeProductSKUFromWatchlist',
    'AddProductSKUToRemindMe',
    'addHelpfulProductReview',
    'subscribeNewsletter',
    'postSocialAuthenticate',
  ],
  countsAView: ['viewVideoShopping'],
};

async function attemptsOf(query: DocumentNode) {
  const network = jest.fn(() => fromError<never>(new TypeError('Network request failed')));
  await toPromise(execute(retryLink.concat(new ApolloLink(network)), { query })).catch(() => {});
  return network.mock.calls.length;
}

it('tries every query three times, and of the mutations only those that are safe to repeat', async () => {
  const documents = Object.values(operations).filter((each) => typeof each === 'object');
  const safe: unknown[] = Object.values(SAFE_TO_REPEAT).flat();

  const attempts = await Promise.all(
    documents.map(async (document) => [getOperationName(document), await attemptsOf(document)]),
  );

  expect(attempts).toEqual(
    documents.map((document) => {
      const name = getOperationName(document);
      return [name, isMutationOperation(document) && !safe.includes(name) ? 1 : 3];
    }),
  );
});
