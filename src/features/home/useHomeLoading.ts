import { useEffect, useRef } from 'react';
import { useFocus } from '@/components/hooks/useFocus';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useBranchContext } from '@/core/branch/AppProvider';
import { LoginSelectors } from '@/core/session/login';
import { useAppSelector } from '@/core/store/hooks';

/** Loads the list at once, anew for each customer, and again when they come back with another branch group. */
export function useHomeLoading(load: () => void, loadFirst = load): void {
  const groupId = useBranchContext().selectedBranch?.group_id;
  const seenGroupId = useRef(groupId);

  useOnMount(() => void loadFirst());

  // What was on its way for the last one is lost, and so is all that failed with their session.
  useOnChange(useAppSelector(LoginSelectors.isSignedIn), () => load());

  // The branches may arrive after the home has appeared.
  useEffect(() => {
    seenGroupId.current ??= groupId;
  }, [groupId]);

  useFocus(() => {
    if (seenGroupId.current && seenGroupId.current !== groupId) load();
    seenGroupId.current = groupId;
  });
}
