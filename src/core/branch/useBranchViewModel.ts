import { createGraphqlViewModel } from '@/core/view-model/createGraphqlViewModel';
import type { ViewModelListener } from '@/core/view-model/ViewModel';
import {
  AllLegacyBranchesForStockDocument,
  BranchesDocument,
  type LegacyBranchStockFragment,
} from '@/graphql/generated/operations';
import { type BranchGroup, toGroupBranch } from './branchGroups';

interface Options {
  removeOnline?: boolean;
  listener?: ViewModelListener<BranchGroup[]>;
}

export function useBranchViewModel({ removeOnline, listener }: Options = {}) {
  return createGraphqlViewModel({
    service: BranchesDocument,
    param: { fetchPolicy: 'cache-first' },
    transform: ({ allLegacyBranches }) =>
      toGroupBranch(allLegacyBranches.edges).filter(
        ({ groupId }) => !removeOnline || groupId.toLowerCase() !== 'online',
      ),
    listener,
  });
}

export function useBranchesForStock(listener?: ViewModelListener<LegacyBranchStockFragment[]>) {
  return createGraphqlViewModel({
    service: AllLegacyBranchesForStockDocument,
    param: { fetchPolicy: 'cache-first' },
    listener,
  });
}
