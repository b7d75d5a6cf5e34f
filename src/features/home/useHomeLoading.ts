import { useEffect, useRef } from 'react';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useFocus } from '@/components/hooks/useFocus';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useBranchContext } from '@/core/branch/AppProvider';
import { LoginSelectors } from '@/core/session/login';
import { useAppSelector } from '@/core/store/hooks';

/** Loads the list at once, anew after a sign-out, and again when the customer comes back with another branch group. */
export function useHomeLoading(load: () => void, loadFirst = load): void {
  const groupId = useBranchContext().selectedBranch?.group_id;
  const seenGroupId = useRef(groupId);

  useOnMount(() => void loadFirst());

  // A sign-in makes the requests anew by itself.
  useFlagFell(useAppSelector(LoginSelectors.isSignedIn), () => load());

  // The branches may arrive after the home has appeared.
  useEffect(() => {
    seenGroupId.current ??= groupId;
  }, [groupId]);

  useFocus(() => {
    if (seenGroupId.current && seenGroupId.current !== groupId) load();
    seenGroupId.current = groupId;
  });
}
