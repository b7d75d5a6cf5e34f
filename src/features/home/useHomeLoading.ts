import { useEffect, useRef } from 'react';
import { useFocus } from '@/components/hooks/useFocus';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useBranchContext } from '@/core/branch/AppProvider';

/** Loads the list at once, and again when the customer comes back with another branch group. */
export function useHomeLoading(load: () => void): void {
  const groupId = useBranchContext().selectedBranch?.group_id;
  const seenGroupId = useRef(groupId);

  useOnMount(() => void load());

  // The branches may arrive after the home has appeared.
  useEffect(() => {
    seenGroupId.current ??= groupId;
  }, [groupId]);

  useFocus(() => {
    if (seenGroupId.current && seenGroupId.current !== groupId) load();
    seenGroupId.current = groupId;
  });
}
