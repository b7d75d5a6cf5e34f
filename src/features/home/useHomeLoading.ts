import { useFlagFell } from '@/components/hooks/useFlagFell';
import { LoginSelectors } from '@/core/session/login';
import { useAppSelector } from '@/core/store/hooks';
import { useLoadForBranch } from '@/features/branch/useLoadForBranch';

/** Loads as `useLoadForBranch` does, and anew after a sign-out. */
export function useHomeLoading(load: () => void, loadFirst = load): void {
  const reload = useLoadForBranch(load, loadFirst);
  // At a sign-in, whatever is not public loads anew by itself.
  useFlagFell(useAppSelector(LoginSelectors.isSignedIn), reload);
}
