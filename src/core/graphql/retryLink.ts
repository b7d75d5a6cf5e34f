import { ApolloLink, Observable, type Operation, toPromise } from '@apollo/client';
import { isMutationOperation } from '@apollo/client/utilities';
import { untilAnswered } from '@/core/rest/untilAnswered';

/** Mutations that only read or check. */
const READING = new Set([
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
]);

/** They set a value, and a second time changes nothing. */
const SETTING = new Set([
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

export const isRead = ({ query, operationName }: Operation) =>
  !isMutationOperation(query) || READING.has(operationName);

/** The context of a write that others may follow before its repetition, which must not undo them. */
export interface WriteContext {
  isOvertaken: () => boolean;
}

/** The shop may have acted although its answer was lost, so any mutation that is not listed is sent only once. */
export const retryLink = new ApolloLink(
  (operation, forward) =>
    new Observable((observer) => {
      let isWanted = true;
      const { isOvertaken }: Partial<WriteContext> = operation.getContext();
      const isRepeatable = isRead(operation) || SETTING.has(operation.operationName);
      untilAnswered(
        () => toPromise(forward(operation)),
        () => isWanted && isRepeatable && !isOvertaken?.(),
        isRead(operation),
      ).then(
        (answer) => {
          observer.next(answer);
          observer.complete();
        },
        (failure) => observer.error(failure),
      );
      return () => {
        isWanted = false;
      };
    }),
);
