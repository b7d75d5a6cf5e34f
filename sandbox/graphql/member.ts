import type { Area } from '../http/area';
import type { Member } from '../shop/members';
import { requireMember } from '../shop/tokens';

const toMember = ({ id, email, memberType, name, phone, isPhoneVerified }: Member) => ({
  id: String(id),
  email,
  memberType,
  name,
  telephone: phone || null,
  isPhoneVerified,
});

export const memberArea: Area = {
  resolvers: {
    currentAuthenticatedMember: (_args: object, context) => toMember(requireMember(context)),
  },
};
