import { act, renderHook } from '@testing-library/react-native';
import { useExpiry } from './useExpiry';

interface Answer {
  secondsLeft: number | null;
}

test('what runs out is read again, and then every half minute for as long as the answers are no newer', () => {
  jest.useFakeTimers();
  const read = jest.fn();
  const { rerender } = renderHook((answer: Answer) => useExpiry(answer, answer.secondsLeft, read), {
    initialProps: { secondsLeft: 0 },
  });
  function expectReads(count: number, afterSeconds: number) {
    act(() => jest.advanceTimersByTime(afterSeconds * 1000));
    expect(read).toHaveBeenCalledTimes(count);
  }
  expectReads(0, 60);

  rerender({ secondsLeft: 10 });
  expectReads(0, 10);
  expectReads(1, 2);
  for (const secondsLeft of [1, 0]) {
    rerender({ secondsLeft });
    expectReads(read.mock.calls.length, 25);
    expectReads(read.mock.calls.length + 1, 6);
  }
  rerender({ secondsLeft: null });
  expectReads(3, 60);
});
