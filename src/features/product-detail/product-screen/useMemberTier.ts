import { useOnChange } from '@/components/hooks/useOnChange';
import { checkIsUserLogin } from '@/core/session/loginChecks';
import { useAppSelector } from '@/core/store/hooks';
import { useCurrentAuthenticatedMemberViewModel } from '@/features/member/useCurrentAuthenticatedMemberViewModel';

/** The member's tier, which decides on the price. */
export function useMemberTier() {
  const isSignedIn = useAppSelector(({ login }) => Boolean(checkIsUserLogin(login)));
  const email = useAppSelector(({ login }) => login.payload?.data?.user?.email);
  const [loadMember, { data: member, loading, error }] = useCurrentAuthenticatedMemberViewModel();
  useOnChange(isSignedIn, () => isSignedIn && loadMember());

  return {
    isSignedIn,
    email,
    tier: isSignedIn ? member?.memberType : undefined,
    /** Until their record has come, a member may be a dealer. */
    isTierKnown: !isSignedIn || member !== undefined || (loading === false && !error),
    hasTierFailed: isSignedIn && !member && error !== undefined,
    refreshTier() {
      // Just after a sign-in the store holds no e-mail either.
      if (isSignedIn && (!member || member.email !== email)) loadMember();
    },
  };
}
