import { app, renderHookWithApp } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, waitFor } from '@testing-library/react-native';
import { ClosestLocationActions } from '@/state/location/closestLocation';
import { useChooseBranchScreen } from './useChooseBranchScreen';

const sandbox = setUpSandbox();

test("the nearest group is found although the start's list of stores comes between the position and the groups", async () => {
  phone.position = { latitude: -6.91, longitude: 107.61 };
  const release = sandbox.faults.add({ call: '*ranches', mode: 'hold' });
  const { result } = renderHookWithApp(useChooseBranchScreen);
  await waitFor(() => expect(app.state.closestLocation.location).toEqual(phone.position));
  act(() => void app.dispatch(ClosestLocationActions.newStoresSuccess([])));
  release();

  await waitFor(() => expect(result.current.selectedGroup?.groupId).toBe('bandung'));
});
