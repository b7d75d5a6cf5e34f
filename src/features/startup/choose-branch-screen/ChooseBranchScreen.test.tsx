/*
 * Presses the next button while the phone's position is still pending, then again once the wait
 * has ended, and reads from storage which group was saved. One case ends the wait with a position,
 * the other by time.
 */
import { renderWithApp } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { storedBranchGroupId } from '@/core/branch/branchStorage';
import { ChooseBranchScreen } from './ChooseBranchScreen';

setUpSandbox();
afterEach(() => jest.useRealTimers());

test.each([
  [
    'until the position has come',
    'surabaya',
    async () => {
      // The first read stays pending; the return to the foreground starts a second one, which gets
      // this position.
      phone.position = { latitude: -7.26, longitude: 112.75 };
      act(() => phone.setAppState('active'));
      await screen.findByText('Surabaya');
    },
  ],
  ['for five seconds at most', 'jabodetabek', () => act(() => jest.advanceTimersByTime(5000))],
])('the button waits %s', async (_, chosen, endWait) => {
  // Fake time also runs on by itself, and the functions listed here stay real so that asynchronous
  // work can proceed.
  jest.useFakeTimers({ advanceTimers: true, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  phone.position = 'pending';
  renderWithApp(<ChooseBranchScreen />);
  await screen.findByTestId('btnLocation');
  fireEvent.press(screen.getByTestId('btnNext'));
  expect(await storedBranchGroupId.read()).toBeNull();

  await endWait();
  fireEvent.press(screen.getByTestId('btnNext'));
  await waitFor(async () => expect(await storedBranchGroupId.read()).toBe(chosen));
});
