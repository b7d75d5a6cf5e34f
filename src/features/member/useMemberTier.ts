import { useLatch } from '@/components/hooks/useLatch';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnChange } from '@/components/hooks/useOnChange';
import { checkIsUserLogin } from '@/core/session/loginChecks';
import { useAppSelector } from '@/core/store/hooks';
import { useCurrentAuthenticatedMemberViewModel } from './useCurrentAuthenticatedMemberViewModel';

/**
 * The member's tier, which decides on the price. Until their record has come, a member may be a dealer; once it has
 * failed to come, they are shown everybody's prices.
 */
export function useMemberTier() {
  const isSignedIn = useAppSelector(({ login }) => Boolean(checkIsUserLogin(login)));
  const [loadMember, { data: member, loading, error }] = useCurrentAuthenticatedMemberViewModel();
  const isAwaited = isSignedIn && member === undefined;

  // It outlasts the next try, which must not take the prices away again.
  const hasTierFailed = useLatch(error !== undefined, isAwaited);

  const loadTier = useLatestCallback(() => {
    if (isAwaited && !loading) loadMember();
  });
  // A slow sign-in may end after the customer has come back here.
  useOnChange(isSignedIn, loadTier);

  return {
    isSignedIn,
    tier: isSignedIn ? member?.memberType : undefined,
    /** Whether the prices can be shown. */
    isTierSettled: !isAwaited || hasTierFailed,
    isTierLoading: isAwaited && Boolean(loading),
    hasTierFailed,
    loadTier,
  };
}
