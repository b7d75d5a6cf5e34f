import { renderHookWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { useDepositMenuData } from './useDepositMenuData';

const sandbox = setUpSandbox();

test('a reload drops the filter, but not one that is chosen while it runs', async () => {
  await signIn();
  const { result } = renderHookWithApp(() => useDepositMenuData(jest.fn()));
  const reload = async (meanwhile = () => {}) => {
    const answer = sandbox.faults.add({ call: 'allDepositBalances', mode: 'hold' });
    act(() => result.current.refresh());
    act(meanwhile);
    answer();
    await waitFor(() => expect(result.current.isLoading).toBe(false));
    return [result.current.filter, sandbox.calls('allHistoryDepositActivities').at(-1)?.body.type];
  };
  await reload();

  const type = 'WITHDRAWAL';
  expect(await reload(() => result.current.applyFilter({ type }))).toEqual([{ type }, type]);
  expect(await reload()).toEqual([{}, undefined]);
});
