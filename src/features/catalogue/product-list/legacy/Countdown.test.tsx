/*
 * Checks with fake timers that the countdown stops at zero and reports its end once, both before
 * the start and before the end of an event.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Countdown } from './Countdown';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Both cases begin 2 seconds early: 1000 - 998 and 2000 - 1998.
test.each([
  ['Countdown to Start', 998],
  ['Countdown to End', 1998],
])('"%s" stops at zero and asks once for a reload', (label, currentTime) => {
  const reload = jest.fn();
  render(
    <Countdown
      startDate={1000}
      endDate={2000}
      currentTime={currentTime}
      isSpread={false}
      onTimerRefreshes={reload}
    />,
  );
  expect(screen.getByText(label)).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(2000));
  // Zero is not yet over; the next second is.
  expect(reload).not.toHaveBeenCalled();

  for (const wait of [1000, 5000]) act(() => jest.advanceTimersByTime(wait));
  expect(screen.getByLabelText('00:00:00')).toBeOnTheScreen();
  expect(reload).toHaveBeenCalledTimes(1);
});
