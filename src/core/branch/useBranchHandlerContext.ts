import { useApolloClient } from '@apollo/client';
import { useCallback, useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { GroupID } from '@/config/constants';
import { DebugSettings } from '@/config/DebugSettings';
import { BRANCH_HEADER, MemoizeKey } from '@/core/branch/MemoizeKey';
import { api } from '@/core/rest/api';
import { useRetry } from '@/core/view-model/useRetry';
import { AllLegacyBranchesForStockDocument } from '@/graphql/generated/operations';
import { type BranchGroupClose, hasBranch, toGroupBranchClose } from './branchGroups';
import { storedBranchGroupId, storedBranchId } from './branchStorage';
import { useBranchesForStock } from './useBranchViewModel';

export interface BranchHandler {
  /** Absent until a group is chosen and the branches have loaded. The capital's stands in for one without stores. */
  selectedBranch?: BranchGroupClose;
  /** That of `selectedBranch`. Until the branches have loaded, the group that was chosen. */
  selectedGroupId?: string;
  setSelectedGroupId(groupId: string): void;
  /** Makes do with that group until one is chosen. It is not stored, so the next start asks for the choice. */
  ensureGroup(groupId: string): void;
}

function sendBranchId(branchId: string) {
  MemoizeKey.set(MemoizeKey.BRANCH_ID, branchId);
  api.setHeader(BRANCH_HEADER, branchId);
}

/** Makes requests carry the last run's branch until the branches have loaded, if the customer chose its group. */
export async function restoreBranchId(): Promise<void> {
  const [groupId, branchId] = await Promise.all([storedBranchGroupId.read(), storedBranchId.read()]);
  if (groupId !== null && branchId && MemoizeKey.get(MemoizeKey.BRANCH_ID) === undefined) {
    sendBranchId(branchId);
  }
}

/** The branches, asked for as soon as a group is chosen and again until they come. */
function useBranchRecords(groupId: string | null) {
  const client = useApolloClient();
  const [loadBranches, { data, loading }] = useBranchesForStock();
  const neededFor = DebugSettings.isMocking ? null : groupId;
  // A chooser has loaded them already, and the very next requests must carry what was chosen there.
  const held = useMemo(() => {
    const answer = neededFor ? client.readQuery({ query: AllLegacyBranchesForStockDocument }) : null;
    return answer?.allLegacyBranches.edges.filter(hasBranch);
  }, [neededFor, client]);
  const records = data ?? held;
  const isMissing = Boolean(neededFor && !records);

  useEffect(() => {
    if (isMissing) loadBranches();
  }, [isMissing, loadBranches]);
  useRetry(() => loading || loadBranches(), isMissing);

  return records;
}

export function useBranchHandlerContext(): BranchHandler {
  const [groupId, setGroupId] = useState<string | null>(null);
  const records = useBranchRecords(groupId);

  // What was stored never replaces a choice made while it was being read.
  useEffect(() => {
    void restoreBranchId();
    void storedBranchGroupId.read().then((stored) => setGroupId((chosen) => chosen ?? stored ?? null));
  }, []);

  // What is stored stays the customer's choice, as the stores may only be missing from this answer.
  const selectedBranch = useMemo(() => {
    const groups = toGroupBranchClose(records ?? []);
    const findGroup = (id: string | null) => groups.find((group) => group.group_id === id);
    return findGroup(groupId) ?? findGroup(GroupID.JABODETABEK);
  }, [records, groupId]);
  const selectedGroupId = records ? selectedBranch?.group_id : (groupId ?? undefined);

  // A layout effect, so that the screens' own effects already reload with the new header.
  useLayoutEffect(() => {
    if (!records) return;
    const branchId = selectedBranch?.graphql_id ?? '';
    sendBranchId(branchId);
    MemoizeKey.set(MemoizeKey.GROUP_ID, selectedBranch?.group_id ?? '');
    storedBranchId.write(branchId);
  }, [records, selectedBranch]);

  const setSelectedGroupId = useCallback((chosen: string) => {
    setGroupId(chosen);
    storedBranchGroupId.write(chosen);
  }, []);

  const ensureGroup = useCallback((fallback: string) => {
    void storedBranchGroupId.read().then((stored) => setGroupId((chosen) => chosen ?? (stored || fallback)));
  }, []);

  return useMemo(
    () => ({ selectedBranch, selectedGroupId, setSelectedGroupId, ensureGroup }),
    [selectedBranch, selectedGroupId, setSelectedGroupId, ensureGroup],
  );
}
