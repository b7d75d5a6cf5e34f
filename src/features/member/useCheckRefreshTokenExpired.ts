import { useEffect } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useAppSelector } from '@/core/store/hooks';
import { isSigningIn } from './isSigningIn';

/** Calls back each time the session turns out to be gone, and at once if it has already. */
export function useCheckRefreshTokenExpired(onExpired: () => void): void {
  const isGone = useAppSelector((state) => state.cognitoSignIn.isFailureCurrenntSession);
  const tell = useLatestCallback(onExpired);

  useEffect(() => {
    if (isGone && !isSigningIn()) tell();
  }, [isGone, tell]);
}
