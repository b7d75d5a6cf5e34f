/*
 * Drives `useExpiry` with fake timers through three answers and counts how often it reads again.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useExpiry } from './useExpiry';

test('what runs out is read again once, and not if the answer says that it had run out before', () => {
  jest.useFakeTimers();
  const read = jest.fn();
  const { rerender } = renderHook(
    (answer: { secondsLeft: number }) => useExpiry(answer, answer.secondsLeft, read),
    {
      initialProps: { secondsLeft: 10 },
    },
  );
  const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  wait(10);
  expect(read).not.toHaveBeenCalled();
  // The hook waits one second past the end, so 10 seconds bring no read and about 11 do.
  wait(60);
  expect(read).toHaveBeenCalledTimes(1);

  // Zero seconds left stops the interval.
  rerender({ secondsLeft: 0 });
  wait(60);
  expect(read).toHaveBeenCalledTimes(1);
  rerender({ secondsLeft: 5 });
  wait(60);
  expect(read).toHaveBeenCalledTimes(2);
});
