import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnChange } from '@/components/hooks/useOnChange';
import { checkIsUserLogin } from '@/core/session/loginChecks';
import { useAppSelector } from '@/core/store/hooks';
import { useCurrentAuthenticatedMemberViewModel } from './useCurrentAuthenticatedMemberViewModel';

/** The member's tier, which decides on the price. Until their record has come, a member may be a dealer. */
export function useMemberTier() {
  const isSignedIn = useAppSelector(({ login }) => Boolean(checkIsUserLogin(login)));
  const [loadMember, { data: member, loading, error }] = useCurrentAuthenticatedMemberViewModel();
  const isTierKnown = !isSignedIn || member !== undefined;

  const loadTier = useLatestCallback(() => {
    if (!isTierKnown && !loading) loadMember();
  });
  // A slow sign-in may end after the customer has come back here.
  useOnChange(isSignedIn, loadTier);

  return {
    isSignedIn,
    tier: isSignedIn ? member?.memberType : undefined,
    isTierKnown,
    isTierLoading: !isTierKnown && Boolean(loading),
    tierError: isTierKnown ? undefined : error,
    loadTier,
  };
}
