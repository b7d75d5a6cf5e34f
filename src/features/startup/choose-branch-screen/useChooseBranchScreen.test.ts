/*
 * Runs the hook without its screen to check the order of events between position, groups and a
 * choice by hand. The first test delays the groups, the second decides itself when each position
 * arrives.
 */
import { app, renderHookWithApp } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, waitFor } from '@testing-library/react-native';
import { location } from '@/platform/location';
import type { Coordinates } from '@/platform/types';
import { ClosestLocationActions } from '@/state/location/closestLocation';
import { useChooseBranchScreen } from './useChooseBranchScreen';

const sandbox = setUpSandbox();
afterEach(() => jest.restoreAllMocks());

test("the nearest group is found although the start's list of stores comes between the position and the groups", async () => {
  phone.position = { latitude: -6.91, longitude: 107.61 };
  // Holds the matching calls back until `release`, so that the position is there before the
  // groups.
  const release = sandbox.faults.add({ call: '*ranches', mode: 'hold' });
  const { result } = renderHookWithApp(useChooseBranchScreen);
  await waitFor(() => expect(app.state.closestLocation.location).toEqual(phone.position));
  // This makes the store forget the position, so the nearest group can only come from the copy
  // that the hook keeps.
  act(() => void app.dispatch(ClosestLocationActions.newStoresSuccess([])));
  release();

  await waitFor(() => expect(result.current.selectedGroup?.groupId).toBe('bandung'));
});

test('a late position leaves a choice by hand alone, unless the customer asks for the nearest group again', async () => {
  // Each read replaces `find` with its own resolver, so a call answers the latest read only. That
  // is why the test waits for the number of calls before it answers the second and third.
  let find = (_position: Coordinates) => {};
  jest.spyOn(location, 'getCurrentPosition').mockImplementation(
    () =>
      new Promise((resolve) => {
        find = resolve;
      }),
  );
  const { result } = renderHookWithApp(useChooseBranchScreen);
  await waitFor(() => expect(result.current.groups).not.toEqual([]));

  const makassar = result.current.groups.find(({ groupId }) => groupId === 'makassar');
  // Also calls `doWithout`, after which a position that arrives is dropped.
  act(() => makassar && result.current.chooseByHand(makassar));
  await act(async () => find({ latitude: -6.91, longitude: 107.61 }));
  expect(result.current.selectedGroup).toBe(makassar);

  // Each return to the app reads the position again.
  act(() => phone.setAppState('active'));
  await waitFor(() => expect(location.getCurrentPosition).toHaveBeenCalledTimes(2));
  // The second read did take place, but its result must not count either.
  await act(async () => find({ latitude: -6.91, longitude: 107.61 }));
  expect(result.current.selectedGroup).toBe(makassar);

  // Asking for the nearest group makes positions count again, so the third one replaces Makassar
  // with Bandung.
  act(() => result.current.findLocation());
  await waitFor(() => expect(location.getCurrentPosition).toHaveBeenCalledTimes(3));
  await act(async () => find({ latitude: -6.91, longitude: 107.61 }));
  await waitFor(() => expect(result.current.selectedGroup?.groupId).toBe('bandung'));
});
