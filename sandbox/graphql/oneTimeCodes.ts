/*
 * Sends one-time codes to a member's phone or email and checks the codes that come back. Each
 * resolver requires a signed-in member, and a code is checked against the same member and
 * destination that it was sent for. Creating a code and asking about it both answer with the
 * shared `OTP_LIMITS`.
 */
import type {
  MutationCreateMemberOtpArgs,
  MutationValidatePhoneNumberArgs,
  MutationVerifyMemberOtpArgs,
  MutationVerifyMemberOtpEmailArgs,
} from '../../src/graphql/generated/schema';
import type { Area } from '../http/area';
import { checkPhone } from '../shop/members';
import { checkCode, OTP_LIMITS, sendCode } from '../shop/oneTimeCodes';
import { requireMember } from '../shop/tokens';

export const oneTimeCodesArea: Area = {
  resolvers: {
    validatePhoneNumber({ requestBody }: MutationValidatePhoneNumberArgs, context) {
      // The result is not read, so a bad number has to be refused by throwing.
      checkPhone(context.shop, requestBody.phoneNumber, requireMember(context));
      return { success: true };
    },
    createMemberOtp({ requestBody }: MutationCreateMemberOtpArgs, context) {
      sendCode(context.shop, requireMember(context), 'whatsapp', requestBody.phoneNumber);
      return OTP_LIMITS;
    },
    createMemberOtpEmail(_args: object, context) {
      const member = requireMember(context);
      sendCode(context.shop, member, 'email', member.email);
      return OTP_LIMITS;
    },
    // The member is an object and thus truthy, so `&&` yields the limits; no code is sent.
    getMemberOtp: (_args: object, context) => requireMember(context) && OTP_LIMITS,
    getMemberOtpEmail: (_args: object, context) => requireMember(context) && OTP_LIMITS,
    verifyMemberOtp: ({ requestBody }: MutationVerifyMemberOtpArgs, context) => ({
      isSuccess: checkCode(context.shop, requireMember(context), requestBody.phoneNumber, requestBody.code),
    }),
    verifyMemberOtpEmail({ requestBody }: MutationVerifyMemberOtpEmailArgs, context) {
      // The destination comes from the record, as in `createMemberOtpEmail`, so a client cannot
      // name another address.
      const member = requireMember(context);
      return { isSuccess: checkCode(context.shop, member, member.email, requestBody.code) };
    },
  },
};
