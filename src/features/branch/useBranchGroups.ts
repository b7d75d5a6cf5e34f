import { useEffect } from 'react';
import { afterPaint } from '@/components/utils/afterPaint';
import { GroupID } from '@/config/constants';
import { useBranchContext } from '@/core/branch/AppProvider';
import type { BranchGroup } from '@/core/branch/branchGroups';
import { useBranchViewModel } from '@/core/branch/useBranchViewModel';
import type { Coordinates } from '@/platform/types';
import { useSaveDeviceLocation } from './useSaveLocation';

const FALLBACK_BRANCH_ID = 12;
const NO_GROUPS: BranchGroup[] = [];

/** The groups that a customer can shop from, and the means to choose one. */
export function useBranchGroups(canLoad = true) {
  const { setSelectedGroupId } = useBranchContext();
  const [loadGroups, { data: groups = NO_GROUPS, loading = true }] = useBranchViewModel({
    removeOnline: true,
  });
  const [saveDeviceLocation] = useSaveDeviceLocation();

  // The screens that mount the chooser have their own content to ask for first.
  useEffect(() => (canLoad ? afterPaint(() => loadGroups()) : undefined), [canLoad, loadGroups]);

  function reportGroup(group: BranchGroup | undefined, position: Coordinates | null) {
    saveDeviceLocation(group?.legacyId ?? FALLBACK_BRANCH_ID, position?.latitude, position?.longitude);
  }

  /** Prices and stock follow the group from now on. Without one, the capital's is taken. */
  function selectGroup(group: BranchGroup | undefined, position: Coordinates | null) {
    setSelectedGroupId(group?.groupId || GroupID.JABODETABEK);
    reportGroup(group, position);
  }

  return { groups, isLoading: loading, reportGroup, selectGroup };
}
