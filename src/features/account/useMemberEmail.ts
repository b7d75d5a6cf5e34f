import { getEmail } from '@/core/session/userData';
import { useAppSelector } from '@/core/store/hooks';

/** The profile comes first: after a change of address, the identity user still carries the old one. */
export const useMemberEmail = () =>
  useAppSelector((state) => state.profile.payload.data?.user.email || getEmail(state) || '');
