import { useEffect, useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useShortWait } from '@/components/hooks/useShortWait';
import { GroupID } from '@/config/constants';
import { type BranchGroup, getClosestBranch } from '@/core/branch/branchGroups';
import { useBranchGroups } from '@/features/branch/useBranchGroups';
import { useSaveLocation } from '@/features/branch/useSaveLocation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { Coordinates } from '@/platform/types';
import { useLocationAccess } from './useLocationAccess';

const POSITION_WAIT_MS = 5000;

export function useChooseBranchScreen() {
  const navigation = useAppNavigation();
  const { groups, failure, reportGroup, selectGroup } = useBranchGroups();
  const [saveLocation, savedPosition] = useSaveLocation();
  // The store forgets the position when the start's list of stores arrives, which may be before the groups do.
  const [freshPosition, setFreshPosition] = useState<Coordinates>();
  const position = freshPosition ?? savedPosition;
  const [selectedGroup, setSelectedGroup] = useState<BranchGroup>();
  const [branchSheetShown, setBranchSheetShown] = useState(false);

  // Also replaces a group that was chosen by hand, if the customer has asked for the nearest one since.
  const access = useLocationAccess((fresh) => {
    setSelectedGroup(undefined);
    setFreshPosition(fresh);
    saveLocation(fresh);
  });
  // Going on without it would make the capital the choice of a customer who lives elsewhere.
  const isWaiting = useShortWait(access.isLocating && groups.length > 0, POSITION_WAIT_MS);

  const nearestGroup = !selectedGroup && position ? getClosestBranch(groups, position) : undefined;
  const takeNearest = useLatestCallback((group: BranchGroup) => {
    setSelectedGroup(group);
    reportGroup(group, position);
  });
  useEffect(() => {
    if (nearestGroup) takeNearest(nearestGroup);
  }, [nearestGroup, takeNearest]);

  function chooseByHand(group: BranchGroup) {
    access.doWithout();
    setSelectedGroup(group);
  }

  // A press takes effect a moment later, and the position may have come by then.
  const finish = useLatestCallback(() => {
    const capital = groups.find((group) => group.groupId === GroupID.JABODETABEK) ?? groups[0];
    const group = selectedGroup ?? nearestGroup ?? capital;
    // While the groups cannot be loaded, the tabs make do with the capital.
    if (group) selectGroup(group, position);
    navigation.replace('TabBarScreen');
  });

  return {
    ...access,
    groups,
    failure,
    selectedGroup,
    chooseByHand,
    branchSheetShown,
    openBranchSheet: () => setBranchSheetShown(true),
    closeBranchSheet: () => setBranchSheetShown(false),
    isWaiting,
    finish,
  };
}
