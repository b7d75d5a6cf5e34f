import type { Operation } from '@apollo/client';
import { RetryLink } from '@apollo/client/link/retry';
import { isMutationOperation } from '@apollo/client/utilities';

// The shop may have acted although its answer was lost, so any other mutation is sent only once.
const REPEATABLE = new Set([
  // They only read or check.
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
  // They set a value, and a second time changes nothing.
  'updateItemFromCart',
  'deleteItemsFromCart',
  'UpdateMemberAddress',
  'UpdatePrimaryMemberAddress',
  'DeleteMemberAddress',
  'activateCurrentAuthenticatedMemberMutation',
  'updateNameCurrentAuthenticatedMember',
  'updatePhoneCurrentAuthenticatedMember',
  'AddProductSKUToRemindMe',
  'addHelpfulProductReview',
  'subscribeNewsletter',
  'postSocialAuthenticate',
  // A view counted twice does no harm.
  'viewVideoShopping',
]);

const isRepeatable = ({ query, operationName }: Operation) =>
  !isMutationOperation(query) || REPEATABLE.has(operationName);

export const retryLink = new RetryLink({
  delay: { initial: 500, max: 5000, jitter: true },
  attempts: { max: 3, retryIf: (_error, operation: Operation) => isRepeatable(operation) },
});
