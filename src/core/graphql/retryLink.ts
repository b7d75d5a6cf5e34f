import type { Operation } from '@apollo/client';
import { RetryLink } from '@apollo/client/link/retry';

// The shop may have acted although its answer was lost, so these are never sent twice.
const UNREPEATABLE = new Set([
  // They place an order or add to the cart.
  'checkoutOnlineStandard',
  'checkoutOnlineDropship',
  'checkoutPickup',
  'checkoutCOD',
  'checkoutEvent',
  'checkoutSsd',
  'addItemsToCart',
  // They create a record.
  'AddMemberAddress',
  'addProductReview',
  // They move deposit.
  'AcceptDepositActivity',
  'AddDepositActivityWithdrawal',
  'cancelDepositActivity',
  'CancelOrderByCode',
  // They spend a PIN try or a one-time code.
  'AddPINToken',
  'AddPINVerification',
  'AddPIN',
  'VerifyMemberOtp',
  'VerifyMemberOtpEmail',
  'updatePhoneMember',
  'activateCurrentAuthenticatedMemberMutation',
  'confirmEmailUpdateCurrentAuthenticatedMember',
  'resetMemberPassword',
  'ConfirmDeleteAuthenticatedMember',
  // They send a code.
  'AddPINVerificationCode',
  'CreateMemberOtp',
  'CreateMemberOtpEmail',
  'updateEmailCurrentAuthenticatedMember',
  'DeleteAuthenticatedMember',
]);

export const retryLink = new RetryLink({
  delay: { initial: 500, max: 5000, jitter: true },
  attempts: { max: 3, retryIf: (_error, { operationName }: Operation) => !UNREPEATABLE.has(operationName) },
});
