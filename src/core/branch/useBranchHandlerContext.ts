import { useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { DebugSettings } from '@/config/DebugSettings';
import { BRANCH_HEADER, MemoizeKey } from '@/core/branch/MemoizeKey';
import { api } from '@/core/rest/api';
import { type BranchGroupClose, toGroupBranchClose } from './branchGroups';
import { storedBranchGroupId, storedBranchId } from './branchStorage';
import { useBranchesForStock } from './useBranchViewModel';

const PAUSE_AFTER_FAILURE_MS = 5000;

export interface BranchHandler {
  /** Absent until a group is chosen and the branches have loaded, and for a group that no longer exists. */
  selectedBranch?: BranchGroupClose;
  setSelectedGroupId(groupId: string): void;
  /** Selects that group unless one is chosen or stored already. */
  ensureGroup(groupId: string): void;
}

function sendBranchId(branchId: string) {
  MemoizeKey.set(MemoizeKey.BRANCH_ID, branchId);
  api.setHeader(BRANCH_HEADER, branchId);
}

/** Makes requests carry the last run's branch until the branches have loaded. */
export async function restoreBranchId(): Promise<void> {
  const branchId = await storedBranchId.read();
  if (branchId && MemoizeKey.get(MemoizeKey.BRANCH_ID) === undefined) sendBranchId(branchId);
}

/** The branches, asked for as soon as they are needed and again until they come. */
function useBranchRecords(isNeeded: boolean) {
  const [loadBranches, { data, loading, error }] = useBranchesForStock();
  const isMissing = isNeeded && !data && !loading && !DebugSettings.isMocking;

  useEffect(() => {
    if (!isMissing) return undefined;
    const timer = setTimeout(() => loadBranches(), error ? PAUSE_AFTER_FAILURE_MS : 0);
    return () => clearTimeout(timer);
  }, [isMissing, error, loadBranches]);

  return data;
}

export function useBranchHandlerContext(): BranchHandler {
  const [groupId, setGroupId] = useState<string | null>(null);
  const records = useBranchRecords(Boolean(groupId));

  // What was stored never replaces a choice made while it was being read.
  useEffect(() => {
    void restoreBranchId();
    void storedBranchGroupId.read().then((stored) => setGroupId((chosen) => chosen ?? stored ?? null));
  }, []);

  const selectedBranch = useMemo(
    () => toGroupBranchClose(records ?? []).find((group) => group.group_id === groupId),
    [records, groupId],
  );

  // A layout effect, so that the screens' own effects already reload with the new header.
  useLayoutEffect(() => {
    if (!records) return;
    const branchId = selectedBranch?.graphql_id ?? '';
    sendBranchId(branchId);
    MemoizeKey.set(MemoizeKey.GROUP_ID, selectedBranch?.group_id ?? '');
    storedBranchId.write(branchId);
  }, [records, selectedBranch]);

  const hasChosen = useRef(false);
  const setSelectedGroupId = useCallback((chosen: string) => {
    hasChosen.current = true;
    setGroupId(chosen);
    storedBranchGroupId.write(chosen);
  }, []);

  const ensureGroup = useCallback(
    (fallback: string) => {
      void storedBranchGroupId.read().then((stored) => {
        if (stored === null && !hasChosen.current) setSelectedGroupId(fallback);
        // A choice that cannot be read now is left for the next start.
        else setGroupId((chosen) => chosen ?? (stored || fallback));
      });
    },
    [setSelectedGroupId],
  );

  return useMemo(
    () => ({ selectedBranch, setSelectedGroupId, ensureGroup }),
    [selectedBranch, setSelectedGroupId, ensureGroup],
  );
}
