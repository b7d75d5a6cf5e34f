import { useRef } from 'react';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useFocus } from '@/components/hooks/useFocus';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useBranchContext } from '@/core/branch/AppProvider';
import { MemoizeKey } from '@/core/branch/MemoizeKey';
import { LoginSelectors } from '@/core/session/login';
import { useAppSelector } from '@/core/store/hooks';
import { useAppNavigation } from '@/navigation/useAppNavigation';

/** Loads at once, anew after a sign-out, and again when the customer is here and the last load was for another branch. */
export function useHomeLoading(load: () => void, loadFirst = load): void {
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
  // A sign-in makes the requests anew by itself.
  useFlagFell(useAppSelector(LoginSelectors.isSignedIn), () => start(load));
  useFocus(followBranch);
  useOnChange(branchId, followBranch);
}
