import { useRef } from 'react';
import { useFocus } from '@/components/hooks/useFocus';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useBranchContext } from '@/core/branch/AppProvider';
import { MemoizeKey } from '@/core/branch/MemoizeKey';
import { useAppNavigation } from '@/navigation/useAppNavigation';

/**
 * For what differs by region, as prices do: loads at once, and again when the customer is on the caller's screen and
 * the last load was for another branch. @returns what loads in between
 */
export function useLoadForBranch(load: () => void, loadFirst = load): () => void {
  const navigation = useAppNavigation();
  const branchId = useBranchContext().selectedBranch?.graphql_id;
  const loadedFor = useRef<string>(undefined);

  function start(task: () => void) {
    // What the requests carry. The branches may not have come yet.
    loadedFor.current = MemoizeKey.get(MemoizeKey.BRANCH_ID);
    task();
  }
  function followBranch() {
    if (branchId && branchId !== loadedFor.current && navigation.isFocused()) start(load);
  }

  useOnMount(() => start(loadFirst));
  useFocus(followBranch);
  useOnChange(branchId, followBranch);
  return () => start(load);
}
