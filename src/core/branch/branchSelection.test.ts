import { app, renderHookWithApp } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, waitFor } from '@testing-library/react-native';
import { endpoints } from '@/core/rest/endpoints';
import { RestServices } from '@/core/rest/RestServices';
import { GetProductListDocument } from '@/graphql/generated/operations';
import { useBranchContext } from './AppProvider';
import { getClosestBranch } from './branchGroups';
import { storedBranchGroupId, storedBranchId } from './branchStorage';
import { MemoizeKey } from './MemoizeKey';
import { restoreBranchId } from './useBranchHandlerContext';
import { useBranchesForStock, useBranchViewModel } from './useBranchViewModel';

const sandbox = setUpSandbox();

const BRANCHES = 'allLegacyBranchesForStock';

async function branchSentByEachClient() {
  await act(async () => {
    await endpoints.checkStatus();
    await RestServices.products.home.sliderBanner();
    await app.client.query({
      query: GetProductListDocument,
      variables: { limit: 1 },
      fetchPolicy: 'no-cache',
    });
  });
  return sandbox
    .calls()
    .slice(-3)
    .map(({ headers }) => headers['x-client-selected-branch-id']);
}

it('asks for nothing until a group is chosen, then has all three clients send its first branch', async () => {
  const { result } = renderHookWithApp(useBranchContext);
  expect(await branchSentByEachClient()).toEqual([undefined, undefined, undefined]);
  expect(sandbox.calls(BRANCHES)).toEqual([]);

  act(() => result.current.setSelectedGroupId('jabodetabek'));
  await waitFor(() => expect(result.current.selectedBranch?.id).toBe(12));

  expect(await branchSentByEachClient()).toEqual(Array(3).fill('br-jakarta-pusat'));
  expect([await storedBranchGroupId.read(), await storedBranchId.read()]).toEqual([
    'jabodetabek',
    'br-jakarta-pusat',
  ]);
});

it('sends the stored branch while the list fails to load, and pauses before it asks again', async () => {
  storedBranchGroupId.write('bandung');
  storedBranchId.write('br-bandung');
  await waitFor(async () => expect(await storedBranchId.read()).toBe('br-bandung'));
  sandbox.faults.add({ call: BRANCHES, mode: 'refuse', times: 1 });
  const { result } = renderHookWithApp(useBranchContext);
  await waitFor(() => expect(sandbox.calls(BRANCHES)).toHaveLength(1));

  expect(await branchSentByEachClient()).toEqual(Array(3).fill('br-bandung'));
  expect(sandbox.calls(BRANCHES)).toHaveLength(1);
  expect(result.current).toMatchObject({ selectedGroupId: 'bandung', selectedBranch: undefined });
  await waitFor(() => expect(result.current.selectedBranch?.group_id).toBe('bandung'));
});

it.each([
  ['cannot be read', 'bandung', ['getItem branch_group_id']],
  ['was never chosen', null, []],
])(
  'makes do with the fallback while the group %s, and keeps it for this run only',
  async (_, stored, faults) => {
    if (stored) storedBranchGroupId.write(stored);
    phone.diskFaults = faults;
    const { result, unmount } = renderHookWithApp(useBranchContext);
    act(() => result.current.ensureGroup('jabodetabek'));
    await waitFor(() => expect(result.current.selectedBranch?.group_id).toBe('jabodetabek'));
    unmount();

    phone.diskFaults = [];
    expect(await storedBranchGroupId.read()).toBe(stored);
    if (stored) return;
    MemoizeKey.clear();
    await restoreBranchId();
    expect(MemoizeKey.get(MemoizeKey.BRANCH_ID)).toBeUndefined();
  },
);

it('sells from the capital while the chosen group has no stores, and keeps the choice', async () => {
  storedBranchGroupId.write('medan');
  const { result } = renderHookWithApp(useBranchContext);
  await waitFor(() => expect(result.current.selectedBranch?.group_id).toBe('jabodetabek'));

  expect(result.current.selectedGroupId).toBe('jabodetabek');
  expect(await branchSentByEachClient()).toEqual(Array(3).fill('br-jakarta-pusat'));
  expect(await storedBranchGroupId.read()).toBe('medan');
});

it('groups the branches, finds the nearest group, and serves the stock list from the cache', async () => {
  const { result } = renderHookWithApp(() => ({
    all: useBranchViewModel(),
    shops: useBranchViewModel({ removeOnline: true }),
    stock: useBranchesForStock(),
  }));
  for (const name of ['all', 'shops', 'stock'] as const) {
    act(() => result.current[name][0]());
    await waitFor(() => expect(result.current[name][1].data).toBeDefined());
  }

  expect(sandbox.calls().map(({ name }) => name)).toEqual(['Branches']);
  expect(result.current.shops[1].data?.map(({ groupId }) => groupId)).toEqual([
    'jabodetabek',
    'bandung',
    'surabaya',
    'makassar',
  ]);
  const cimahi = { latitude: -6.87, longitude: 107.54 };
  expect(getClosestBranch(result.current.all[1].data, cimahi)?.groupId).toBe('bandung');
  expect(getClosestBranch([], cimahi)).toBeUndefined();
});
