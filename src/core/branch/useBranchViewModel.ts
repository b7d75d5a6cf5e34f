import { createGraphqlViewModel } from '@/core/view-model/createGraphqlViewModel';
import type { ViewModelListener } from '@/core/view-model/ViewModel';
import { AllLegacyBranchesForStockDocument, BranchesDocument } from '@/graphql/generated/operations';
import { type BranchGroup, hasBranch, type StockBranchRecord, toGroupBranch } from './branchGroups';

interface Options {
  removeOnline?: boolean;
  listener?: ViewModelListener<BranchGroup[]>;
}

export function useBranchViewModel({ removeOnline, listener }: Options = {}) {
  return createGraphqlViewModel({
    service: BranchesDocument,
    param: { fetchPolicy: 'cache-first', isPublic: true },
    transform: ({ allLegacyBranches }) =>
      toGroupBranch(allLegacyBranches.edges.filter(hasBranch)).filter(
        ({ groupId }) => !removeOnline || groupId.toLowerCase() !== 'online',
      ),
    listener,
  });
}

export function useBranchesForStock(listener?: ViewModelListener<StockBranchRecord[]>) {
  return createGraphqlViewModel({
    service: AllLegacyBranchesForStockDocument,
    param: { fetchPolicy: 'cache-first', isPublic: true },
    transform: ({ allLegacyBranches }): StockBranchRecord[] => allLegacyBranches.edges.filter(hasBranch),
    listener,
  });
}
