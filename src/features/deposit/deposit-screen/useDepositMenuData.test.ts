import { renderHookWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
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
