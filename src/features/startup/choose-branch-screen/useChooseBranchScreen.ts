import { useEffect, useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { GroupID } from '@/config/constants';
import { type BranchGroup, getClosestBranch } from '@/core/branch/branchGroups';
import { useBranchGroups } from '@/features/branch/useBranchGroups';
import { useSaveLocation } from '@/features/branch/useSaveLocation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { Coordinates } from '@/platform/types';
import { useLocationAccess } from './useLocationAccess';

export function useChooseBranchScreen() {
  const navigation = useAppNavigation();
  const { groups, isLoading, reportGroup, selectGroup } = useBranchGroups();
  const [saveLocation, savedPosition] = useSaveLocation();
  // The store forgets the position when the start's list of stores arrives, which may be before the groups do.
  const [freshPosition, setFreshPosition] = useState<Coordinates>();
  const position = freshPosition ?? savedPosition;
  const [selectedGroup, setSelectedGroup] = useState<BranchGroup>();
  const [branchSheetShown, setBranchSheetShown] = useState(false);

  // A fresh position also replaces a group that was chosen by hand.
  const access = useLocationAccess((fresh) => {
    setSelectedGroup(undefined);
    setFreshPosition(fresh);
    saveLocation(fresh);
  });

  const nearestGroup = !selectedGroup && position ? getClosestBranch(groups, position) : undefined;
  const takeNearest = useLatestCallback((group: BranchGroup) => {
    setSelectedGroup(group);
    reportGroup(group, position);
  });
  useEffect(() => {
    if (nearestGroup) takeNearest(nearestGroup);
  }, [nearestGroup, takeNearest]);

  function finish() {
    selectGroup(selectedGroup ?? groups.find((group) => group.groupId === GroupID.JABODETABEK), position);
    navigation.replace('TabBarScreen');
  }

  return {
    ...access,
    groups,
    isLoading,
    selectedGroup,
    setSelectedGroup,
    branchSheetShown,
    openBranchSheet: () => setBranchSheetShown(true),
    closeBranchSheet: () => setBranchSheetShown(false),
    finish,
  };
}
