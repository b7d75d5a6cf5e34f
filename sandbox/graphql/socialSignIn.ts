import type { QueryLinkedEmailBySocialAccountArgs } from '../../src/graphql/generated/schema';
import type { Area } from '../http/area';
import { allMembers } from '../shop/members';
import { notFound } from '../shop/ShopError';
import { requireMember } from '../shop/tokens';

export const socialSignInArea: Area = {
  resolvers: {
    // Asked before anybody is signed in, so it tells only whoever knows both halves of the social identity.
    linkedEmailBySocialAccount(
      { cognitoUsername, socialEmail }: QueryLinkedEmailBySocialAccountArgs,
      { shop },
    ) {
      const member = allMembers(shop).find(
        ({ id, social }) => social?.email === socialEmail && cognitoUsername.endsWith(`_${id}`),
      );
      if (!member) throw notFound('Akun tidak ditemukan');
      return { email: member.email };
    },
    postSocialAuthenticate: (_args: object, context) => Boolean(requireMember(context)),
  },
};
