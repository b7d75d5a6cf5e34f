/*
 * Checks which group `transformIntoGroupStores` picks as the closest, by its `group_id`.
 */
import { type RestBranchGroup, transformIntoGroupStores } from './branchTransforms';

/**
 * Each latitude makes one branch on longitude 0, so seen from `here` the distance grows with the
 * latitude's size, whatever its sign: 2 and -2 tie. No latitudes make a group without branches.
 */
const group = (group_id: string, ...latitudes: (number | undefined)[]): RestBranchGroup => ({
  group_id,
  branches: latitudes.map((latitude, index) => ({
    IDBranch: index,
    City: group_id,
    latitude,
    longitude: 0,
  })),
});

const here = { latitude: 0, longitude: 0 };

test.each([
  ['only the first branch counts', [group('a', 5, 0), group('b', 2)], here, 'b'],
  ['a tie keeps the earlier group', [group('a', 2), group('b', -2)], here, 'a'],
  [
    'a group that stands nowhere is never nearer',
    [group('a'), group('b', undefined), group('c', 9)],
    here,
    'c',
  ],
  ['without a position the first is taken', [group('a', 5), group('b', 0)], null, 'a'],
])('the nearest group: %s', (_rule, groups, position, expected) => {
  expect(transformIntoGroupStores(groups, position).closest?.group_id).toBe(expected);
});
