import { useOnMount } from '@/components/hooks/useOnMount';
import { GroupID } from '@/config/constants';
import { useBranchContext } from '@/core/branch/AppProvider';
import { useAppSelector } from '@/core/store/hooks';

/**
 * For the tabs, which an account link, or a start without the branch groups, opens before one was chosen. Nothing
 * sells without one.
 */
export function useFallbackGroup(): void {
  const { ensureGroup } = useBranchContext();
  const nearestGroupId = useAppSelector((state) => state.closestLocation.closest?.group_id);
  useOnMount(() => ensureGroup(nearestGroupId || GroupID.JABODETABEK));
}
