import { useEffect } from 'react';
import type { LoadFailure } from '@/components/feedback/RetryView';
import { afterPaint } from '@/components/utils/afterPaint';
import { useBranchContext } from '@/core/branch/AppProvider';
import type { BranchGroup } from '@/core/branch/branchGroups';
import { useBranchViewModel } from '@/core/branch/useBranchViewModel';
import type { Coordinates } from '@/platform/types';
import { useSaveDeviceLocation } from './useSaveLocation';

const NO_GROUPS: BranchGroup[] = [];

/** The groups that a customer can shop from, and the means to choose one. Until they have come, there is no choice. */
export function useBranchGroups(canLoad = true) {
  const { setSelectedGroupId } = useBranchContext();
  const [loadGroups, { data: groups = NO_GROUPS, loading, error }] = useBranchViewModel({
    removeOnline: true,
  });
  const [saveDeviceLocation] = useSaveDeviceLocation();

  // The screens that mount the chooser have their own content to ask for first.
  useEffect(() => (canLoad ? afterPaint(() => loadGroups()) : undefined), [canLoad, loadGroups]);

  function reportGroup(group: BranchGroup, position: Coordinates | null) {
    saveDeviceLocation(group.legacyId, position?.latitude, position?.longitude);
  }

  /** Prices and stock follow the group from now on. */
  function selectGroup(group: BranchGroup, position: Coordinates | null) {
    setSelectedGroupId(group.groupId);
    reportGroup(group, position);
  }

  const hasFailed = groups.length === 0 && loading === false;
  const failure: LoadFailure | undefined = hasFailed
    ? { message: error?.message, onRetry: () => loadGroups() }
    : undefined;

  return { groups, failure, reportGroup, selectGroup };
}
