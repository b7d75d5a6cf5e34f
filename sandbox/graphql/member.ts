/*
 * Serves the account of the signed-in member, plus newsletter and password reset, which ask for no
 * sign-in. Changes that answer with the stored record go through `onMember`, which finds the
 * caller, acts and then builds the view. Email change and deletion are spread over several calls,
 * tied together by a code in the request. A phone number that comes with a code takes the verified
 * path; one without, or with an empty code, takes the unverified path.
 */
import type {
  MutationActivateCurrentAuthenticatedMemberArgs,
  MutationConfirmDeleteAuthenticatedMemberArgs,
  MutationConfirmEmailUpdateCurrentAuthenticatedMemberArgs,
  MutationResetMemberPasswordArgs,
  MutationSubscribeNewsletterArgs,
  MutationUpdateEmailCurrentAuthenticatedMemberArgs,
  MutationUpdateNameCurrentAuthenticatedMemberArgs,
  MutationUpdatePhoneCurrentAuthenticatedMemberArgs,
  MutationValidateDeleteAuthenticatedMemberArgs,
  QueryCodeByActivationMemberLinkArgs,
} from '../../src/graphql/generated/schema';
import type { Area, Context } from '../http/area';
import {
  activate,
  confirmEmailChange,
  newsletterSubscribers,
  rename,
  requestEmailChange,
  requireLink,
  resetPassword,
  storeUnverifiedPhone,
} from '../shop/accountChanges';
import { findAccountLink, sendAccountLink } from '../shop/accountLinks';
import { deleteMember, type Member } from '../shop/members';
import { storeVerifiedPhone } from '../shop/oneTimeCodes';
import type { Shop } from '../shop/shop';
import { requireMember } from '../shop/tokens';

/**
 * An empty phone becomes null, so clients see one value for "no number".
 */
const toMember = ({ id, email, memberType, name, phone, isPhoneVerified }: Member) => ({
  id: String(id),
  email,
  memberType,
  name,
  telephone: phone || null,
  isPhoneVerified,
});

/** A resolver that acts on the caller's own record and answers with it. */
function onMember<Args>(act: (shop: Shop, member: Member, args: Args) => void) {
  return (args: Args, context: Context) => {
    const member = requireMember(context);
    // The result of `act` is neither awaited nor read, so it must finish synchronously, change
    // `member` in place and refuse by throwing. The view is built after it, which is why the
    // answer shows the new values.
    act(context.shop, member, args);
    return toMember(member);
  };
}

export const memberArea: Area = {
  resolvers: {
    currentAuthenticatedMember: (_args: object, context) => toMember(requireMember(context)),

    updateNameCurrentAuthenticatedMember: onMember<MutationUpdateNameCurrentAuthenticatedMemberArgs>(
      (_shop, member, { requestBody }) => rename(member, requestBody.name),
    ),
    updatePhoneCurrentAuthenticatedMember: onMember<MutationUpdatePhoneCurrentAuthenticatedMemberArgs>(
      (shop, member, { requestBody: { telephone, code } }) =>
        code
          ? storeVerifiedPhone(shop, member, telephone, code)
          : storeUnverifiedPhone(shop, member, telephone),
    ),
    updateEmailCurrentAuthenticatedMember(
      { requestBody }: MutationUpdateEmailCurrentAuthenticatedMemberArgs,
      context,
    ) {
      const member = requireMember(context);
      // Lowered once, so that the request and the answer carry the same spelling.
      const email = requestBody.email.toLowerCase();
      requestEmailChange(context.shop, member, email, requestBody.password);
      // The answer names the address that the link went to; the record still has the old one.
      return { ...toMember(member), email };
    },
    confirmEmailUpdateCurrentAuthenticatedMember:
      onMember<MutationConfirmEmailUpdateCurrentAuthenticatedMemberArgs>((shop, member, { requestBody }) =>
        confirmEmailChange(shop, member, requestBody.code),
      ),

    // The `pin` given out here is what `activateCurrentAuthenticatedMember` takes back. Arguments
    // are evaluated first, so the sign-in is checked before the link.
    codeByActivationMemberLink: ({ link }: QueryCodeByActivationMemberLinkArgs, context) => ({
      unpackedCode: requireLink(context.shop, 'account_activation', link, requireMember(context)).pin,
    }),
    activateCurrentAuthenticatedMember: onMember<MutationActivateCurrentAuthenticatedMemberArgs>(
      (shop, member, { requestBody }) => activate(shop, member, requestBody.pin),
    ),
    // Takes the shop alone from the context, so visitors can subscribe without an account. Lower
    // case makes two spellings of one address add the same value.
    subscribeNewsletter({ requestBody }: MutationSubscribeNewsletterArgs, { shop }) {
      newsletterSubscribers(shop).add(requestBody.email.toLowerCase());
      return null;
    },
    // The caller need not be signed in: the code alone leads to the member whose email is
    // answered.
    resetMemberPassword: ({ requestBody: body }: MutationResetMemberPasswordArgs, { shop }) => ({
      email: resetPassword(shop, body.code, body.newPassword, body.confirmNewPassword).email,
    }),

    deleteAuthenticatedMember: onMember((shop, member) => sendAccountLink(shop, 'delete', member)),
    // Compares by identity, so both lookups must hand out the same member object. Nothing is
    // deleted yet.
    validateDeleteAuthenticatedMember: (
      { requestBody }: MutationValidateDeleteAuthenticatedMemberArgs,
      context,
    ) => ({
      success: requireMember(context) === requireLink(context.shop, 'delete', requestBody.code).member,
    }),
    confirmDeleteAuthenticatedMember({ requestBody }: MutationConfirmDeleteAuthenticatedMemberArgs, context) {
      const member = requireMember(context);
      // A code that finds no link, or finds the link of another member, ends as `success: false`
      // and leaves the record alone. The check is made again here because this call can arrive
      // without the validating one before it.
      const success = findAccountLink(context.shop, 'delete', requestBody.code)?.member === member;
      if (success) deleteMember(context.shop, member);
      return { success };
    },
  },
};
