import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';
import { useBranchContext } from '@/core/branch/AppProvider';
import { type BranchGroup, getClosestBranch } from '@/core/branch/branchGroups';
import { location } from '@/platform/location';
import { permissions } from '@/platform/permissions';
import type { Coordinates } from '@/platform/types';
import { SelectedLocationBottomSheet } from './SelectedLocationBottomSheet';
import { useBranchGroups } from './useBranchGroups';
import { useSaveLocation } from './useSaveLocation';

export interface BranchChooserSheetHandle {
  show(): void;
  close(): void;
}

interface Props {
  ref: Ref<BranchChooserSheetHandle>;
  withIcon?: boolean;
  subTitle?: string;
  /** The groups are asked for after the owner's own first answer, or when the sheet is shown. */
  isOwnerLoading?: boolean;
  /** Runs after a choice by hand; a detected group does not call it. */
  onApply?: () => void;
  /** Asks the owner to call `close()`. It can run more than once for one closing. */
  onClose: () => void;
}

async function detectPosition(): Promise<Coordinates | null> {
  const known = await permissions.check('location');
  const status = known === 'denied' ? await permissions.request('location') : known;
  return status === 'granted' ? location.getCurrentPosition().catch(() => null) : null;
}

/** Changes the branch group. It stays mounted while hidden, since a detection ends after the sheet has closed. */
export function BranchChooserSheet({ ref, withIcon, subTitle, isOwnerLoading, onApply, onClose }: Props) {
  const whenInFront = useWhenInFront();
  const [isVisible, setIsVisible] = useState(false);
  const choices = useRef(0);
  const { groups, failure, selectGroup } = useBranchGroups(isVisible || !isOwnerLoading);
  const [saveLocation, savedPosition] = useSaveLocation();
  const { selectedGroupId } = useBranchContext();

  // A link or a product page can change the group, too.
  useOnChange(selectedGroupId, (_chosen, before) => {
    if (before) choices.current += 1;
  });

  useImperativeHandle(ref, () => ({
    show() {
      setIsVisible(true);
      failure?.onRetry();
    },
    close: () => setIsVisible(false),
  }));

  const applyGroup = (group: BranchGroup) => {
    choices.current += 1;
    selectGroup(group, savedPosition);
    onApply?.();
    onClose();
  };

  async function selectNearest() {
    const choice = ++choices.current;
    const position = await detectPosition();
    if (!position) return;
    // A position can take a while. The customer may be paying by then, at the prices of the group they came with.
    whenInFront(() => {
      if (choice !== choices.current) return;
      saveLocation(position);
      const nearest = getClosestBranch(groups, position);
      if (nearest) selectGroup(nearest, position);
    });
  }

  if (!isVisible) return null;
  return (
    <SelectedLocationBottomSheet
      locations={groups}
      failure={failure}
      withIcon={withIcon}
      subTitle={subTitle}
      onPressApply={applyGroup}
      onPressFindLocation={() => void selectNearest()}
      onClose={onClose}
    />
  );
}
