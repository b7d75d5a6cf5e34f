import { renderHookWithApp } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { useBranchContext } from '@/core/branch/AppProvider';
import { MemoizeKey } from '@/core/branch/MemoizeKey';
import { navigator } from '@/navigation/navigator';
import { useHomeLoading } from './useHomeLoading';

setUpSandbox();

test('loads again once the branch is known, and for a new one only when the customer is back', async () => {
  const loadedFor: (string | undefined)[] = [];
  const { result } = renderHookWithApp(() => {
    useHomeLoading(() => loadedFor.push(MemoizeKey.get(MemoizeKey.BRANCH_ID)));
    return useBranchContext();
  });
  act(() => result.current.setSelectedGroupId('makassar'));
  await waitFor(() => expect(loadedFor).toEqual([undefined, 'br-makassar']));

  act(() => navigator.navigate('CustomerServiceScreen'));
  act(() => result.current.setSelectedGroupId('bandung'));
  expect(loadedFor).toHaveLength(2);
  act(() => navigator.navigate('BERANDA'));
  expect(loadedFor).toEqual([undefined, 'br-makassar', 'br-bandung']);
});
