import { pass } from '@test/timers';
import { act, renderHook } from '@testing-library/react-native';
import { PowerMode, useBaseScreen } from './useBaseScreen';
import { useCountDown } from './useCountDown';
import { EventDateType, useSplitDate } from './useSplitDate';
import { useThrottle } from './useThrottle';

const NOW = 1_800_000_000;

beforeEach(() => jest.useFakeTimers({ now: NOW * 1000 }));

test('an event count-down follows the clock, also after time in the background', () => {
  const period = { startTimeStamp: NOW - 1, endTimeStamp: NOW + 90_061, showDate: true };
  const { result } = renderHook(() => useSplitDate(period));
  expect(result.current).toMatchObject({
    eventDateType: EventDateType.STARTED,
    days: 1,
    hours: 1,
    minutes: 1,
    seconds: 1,
  });

  pass(1000);
  expect(result.current).toMatchObject({ minutes: 1, seconds: 0 });

  jest.setSystemTime((NOW + 90_059) * 1000);
  pass(1000);
  expect(result.current).toMatchObject({ days: 0, hours: 0, minutes: 0, seconds: 1, isDone: false });
  pass(1000);
  expect(result.current).toMatchObject({ eventDateType: EventDateType.FINISHED, isDone: true });
});

test.each([
  [{}, { eventDateType: EventDateType.FINISHED, isDone: true }],
  [
    { startDate: new Date((NOW + 30 * 3600) * 1000) },
    { eventDateType: EventDateType.UPCOMING, days: 0, hours: 30 },
  ],
  [{ startTimeStamp: NOW }, { eventDateType: EventDateType.UPCOMING, seconds: 0, isDone: false }],
])('the event %j', (period, expected) => {
  expect(renderHook(() => useSplitDate(period)).result.current).toMatchObject(expected);
});

test('a count-down runs out, and starts again from its full duration', () => {
  const { result } = renderHook(() => useCountDown(2500, true));
  const left = () => result.current[2].countDown;
  expect(left()).toBe(2500);
  pass(333);
  expect(left()).toBe(2167);
  pass(2331);
  expect(left()).toBe(0);

  act(() => result.current[0]());
  expect(left()).toBe(2500);
  act(() => result.current[1]());
  expect(left()).toBe(0);
});

test('a throttled callback runs at the end of each window, with the newest arguments', () => {
  const callback = jest.fn();
  const { result } = renderHook(() => useThrottle(callback));
  for (let call = 1; call <= 10; call++) {
    result.current(call);
    pass(100);
  }
  expect(callback.mock.calls).toEqual([[5], [10]]);
});

test.each([
  [99, PowerMode.HIGH],
  [100, PowerMode.MEDIUM],
  [150, PowerMode.LOW],
])('a screen that is ready after %i ms has power mode %i', (elapsed, powerMode) => {
  const { result } = renderHook(() => useBaseScreen('Screen'));
  expect(result.current.isScreenReady).toBe(false);
  jest.setSystemTime(Date.now() + elapsed);
  pass(0);
  expect(result.current).toMatchObject({ isScreenReady: true, powerMode });
});
