import type { BranchesQuery, LegacyBranchStockFragment } from '@/graphql/generated/operations';
import type { Coordinates } from '@/platform/types';
import { distanceInKm } from './distance';

type WithBranch<Edge extends { branch: unknown }> = Edge & { branch: NonNullable<Edge['branch']> };
type BranchRecord = WithBranch<BranchesQuery['allLegacyBranches']['edges'][number]>;
export type StockBranchRecord = WithBranch<LegacyBranchStockFragment>;

/** Without its branch a record is only a number. */
export const hasBranch = <Edge extends { branch: unknown }>(edge: Edge): edge is WithBranch<Edge> =>
  edge.branch !== null;

/** A city's branches. The group goes by the ids of its first one. */
export interface BranchGroup {
  legacyId: number;
  groupId: string;
  graphqlId: string;
  branches: Array<BranchRecord['branch'] & { legacyId: number }>;
}

/** A group in the shape of the older screens. */
export interface BranchGroupClose {
  id: number;
  group_id: string;
  graphql_id: string;
  branches: Array<{
    id: number;
    Name: string;
    latitude: string;
    longitude: string;
    distance: number | null;
    shoppingMethod: { online: boolean; cod: boolean; pick_up_store: boolean };
    onlineDeliveries: Array<{ logo: string }>;
  }>;
}

const NO_METHOD = { online: false, cod: false, pickUpStore: false };

function byGroup<Item extends StockBranchRecord>(records: readonly Item[]) {
  const groups = new Map<string, [Item, ...Item[]]>();
  for (const record of records) {
    const group = groups.get(record.branch.groupId);
    if (group) group.push(record);
    else groups.set(record.branch.groupId, [record]);
  }
  return [...groups.values()];
}

function distanceTo(
  branch: { latitude: number | null; longitude: number | null } | undefined,
  position?: Coordinates,
) {
  const { latitude = null, longitude = null } = branch ?? {};
  if (!position || latitude === null || longitude === null) return null;
  return distanceInKm(position, { latitude, longitude });
}

export function toGroupBranch(records: readonly BranchRecord[]): BranchGroup[] {
  return byGroup(records).map((group) => ({
    legacyId: group[0].id,
    groupId: group[0].branch.groupId,
    graphqlId: group[0].branch.id,
    branches: group.map(({ id, branch }) => ({ ...branch, legacyId: id })),
  }));
}

export function toGroupBranchClose(
  records: readonly StockBranchRecord[],
  position?: Coordinates,
): BranchGroupClose[] {
  return byGroup(records).map((group) => ({
    id: group[0].id,
    group_id: group[0].branch.groupId,
    graphql_id: group[0].branch.id,
    branches: group.map(({ id, branch }) => {
      const { online, cod, pickUpStore } = branch.shoppingMethod ?? NO_METHOD;
      return {
        id,
        Name: branch.city,
        latitude: String(branch.latitude ?? ''),
        longitude: String(branch.longitude ?? ''),
        distance: distanceTo(branch, position),
        shoppingMethod: { online, cod, pick_up_store: pickUpStore },
        onlineDeliveries: branch.onlineDeliveries,
      };
    }),
  }));
}

/** The group whose first branch is nearest. Among equals, and without any coordinates, the earliest. */
export function getClosestBranch(
  groups: readonly BranchGroup[] | undefined,
  position: Coordinates,
): BranchGroup | undefined {
  const distances =
    groups?.map((group) => distanceTo(group.branches[0], position) ?? Number.POSITIVE_INFINITY) ?? [];
  return groups?.[distances.indexOf(Math.min(...distances))];
}
