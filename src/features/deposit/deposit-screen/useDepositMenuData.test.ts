import { DEFAULT_BRANCH, ONLINE_BRANCH } from '@sandbox/shop/branches';
import { setBalance } from '@sandbox/shop/deposit/ledger';
import { demoMember } from '@sandbox/shop/members';
import { renderHookWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, waitFor } from '@testing-library/react-native';
import { useDepositMenuData } from './useDepositMenuData';

const sandbox = setUpSandbox();

test('a reload drops the filter, but not one that is chosen while it runs', async () => {
  await signIn();
  const { result } = renderHookWithApp(() => useDepositMenuData(jest.fn()));
  const shown = () => [
    result.current.isLoading,
    result.current.filter,
    sandbox.calls('allHistoryDepositActivities').at(-1)?.body.type,
  ];
  async function reload(meanwhile = () => {}) {
    const answer = sandbox.faults.add({ call: 'allDepositBalances', mode: 'hold' });
    act(() => result.current.refresh());
    act(meanwhile);
    answer();
  }
  await reload();
  await waitFor(() => expect(shown()).toEqual([false, {}, undefined]));

  const type = 'WITHDRAWAL';
  await reload(() => result.current.applyFilter({ type }));
  await waitFor(() => expect(shown()).toEqual([false, { type }, type]));
  await reload();
  await waitFor(() => expect(shown()).toEqual([false, {}, undefined]));
});

test('the branch and filter chosen after a failed reload outlast its next try', async () => {
  await signIn();
  const { result } = renderHookWithApp(() => useDepositMenuData(jest.fn()));
  const idle = () => waitFor(() => expect(result.current.isLoading).toBe(false));
  act(() => result.current.refresh());
  await idle();
  sandbox.faults.add({ call: 'allDepositBalances', mode: 'refuse', times: 1 });
  act(() => result.current.refresh());
  await idle();
  act(() => result.current.changeBranch(result.current.balances?.[1]?.branch));
  act(() => result.current.applyFilter({ type: 'WITHDRAWAL' }));
  await idle();

  act(() => result.current.refresh());
  await idle();
  expect(result.current).toMatchObject({ branchId: ONLINE_BRANCH.id, filter: { type: 'WITHDRAWAL' } });
});

test('a balance that has changed while the customer was away shows, and the chosen branch stays', async () => {
  await signIn();
  const { result } = renderHookWithApp(() => useDepositMenuData(jest.fn()));
  act(() => result.current.refresh());
  await waitFor(() =>
    expect(result.current).toMatchObject({ branchId: DEFAULT_BRANCH.id, isLoading: false }),
  );
  act(() => result.current.changeBranch(result.current.balances?.[1]?.branch));
  await waitFor(() => expect(result.current.isLoading).toBe(false));

  setBalance(sandbox.shop, demoMember(sandbox.shop, 'verified'), DEFAULT_BRANCH, 1000);
  act(() => phone.setAppState('background'));
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now + 60_000);
  act(() => phone.setAppState('active'));
  await waitFor(() => expect(result.current.balances?.[0]?.value).toBe(1000));
  expect(result.current).toMatchObject({ branchId: ONLINE_BRANCH.id, isLoading: false });
});
