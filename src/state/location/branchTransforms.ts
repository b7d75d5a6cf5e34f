/*
 * Reads branch groups from the REST API and turns them into models with a distance from the
 * phone's position. `transformIntoGroupStores` keeps the groups and finds the nearest, while
 * `transformIntoStores` drops the grouping and leaves the branches as they were read.
 */
import { distanceInKm } from '@/core/branch/distance';
import { list, needed, number, type Read, record, text, unread } from '@/core/rest/readers';
import type { Coordinates } from '@/platform/types';

const branch = record({
  IDBranch: needed(number),
  City: text,
  /** The online shop stands nowhere. */
  latitude: number,
  longitude: number,
  shopping_method: unread,
  online_deliveries: unread,
});
export type RestBranch = Read<typeof branch>;

export const branchGroup = record({ group_id: needed(text), branches: list(branch) });
export type RestBranchGroup = Read<typeof branchGroup>;

export interface BranchGroupModel {
  /** The first branch's id. */
  readonly id?: number;
  readonly group_id: string;
  readonly branches: readonly ReturnType<typeof toBranchModel>[];
}

/**
 * The distance is null when the position is unknown or the branch lacks a coordinate.
 */
export function toBranchModel(branch: RestBranch, position: Coordinates | null) {
  const { latitude, longitude } = branch;
  // The comparison is with undefined because 0 is a valid coordinate.
  const isPlaced = latitude !== undefined && longitude !== undefined;
  return {
    id: branch.IDBranch,
    name: branch.City,
    latitude,
    longitude,
    distance: position && isPlaced ? distanceInKm(position, { latitude, longitude }) : null,
    shoppingMethod: branch.shopping_method,
    onlineDeliveries: branch.online_deliveries,
  };
}

/** A group is as far away as its first branch. */
const distanceOf = (group: BranchGroupModel) => group.branches[0]?.distance ?? Number.MAX_SAFE_INTEGER;

export function transformIntoGroupStores(groups: readonly RestBranchGroup[], position: Coordinates | null) {
  const newStores: BranchGroupModel[] = groups.map(({ group_id, branches }) => ({
    id: branches[0]?.IDBranch,
    group_id,
    branches: branches.map((branch) => toBranchModel(branch, position)),
  }));
  // First branches at 5 km and 2 km give 2, and the second group wins. Without a position each
  // group counts as `MAX_SAFE_INTEGER`, so `find` returns the first one. An empty list gives
  // Infinity, and `closest` is undefined.
  const nearest = Math.min(...newStores.map(distanceOf));
  return { closest: newStores.find((group) => distanceOf(group) === nearest), newStores };
}

export function transformIntoStores(groups: readonly RestBranchGroup[]): RestBranch[] {
  return groups.flatMap((group) => group.branches);
}
