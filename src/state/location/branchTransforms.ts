import { distanceInKm } from '@/core/branch/distance';
import type { Coordinates } from '@/platform/types';

export interface RestBranch {
  readonly IDBranch: number;
  readonly City: string;
  /** Null for the online shop, which stands nowhere. */
  readonly latitude: number | null;
  readonly longitude: number | null;
  readonly shopping_method: unknown;
  readonly online_deliveries: unknown;
}

export interface RestBranchGroup {
  readonly group_id: string;
  readonly branches: readonly RestBranch[];
}

export interface BranchGroupModel {
  /** The first branch's id. */
  readonly id?: number;
  readonly group_id: string;
  readonly branches: readonly ReturnType<typeof toBranchModel>[];
}

export function toBranchModel(branch: RestBranch, position: Coordinates | null) {
  const { latitude, longitude } = branch;
  const isPlaced = latitude !== null && longitude !== null;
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
  const nearest = Math.min(...newStores.map(distanceOf));
  return { closest: newStores.find((group) => distanceOf(group) === nearest), newStores };
}

export function transformIntoStores(groups: readonly RestBranchGroup[]): RestBranch[] {
  return groups.flatMap((group) => group.branches);
}
