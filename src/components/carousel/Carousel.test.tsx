/*
 * Drives `Carousel` under fake timers with three slides of width 100, so that offsets map easily
 * to slides. Synthetic scroll and drag events stand in for the native scroller, and the waits
 * outlast the quiet period after which `useSnapping` settles.
 */
import { pass } from '@test/timers';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Carousel } from './Carousel';
import type { SnapHandle } from './useSnapping';

const scrollTo = (x: number) =>
  fireEvent.scroll(screen.getByTestId('slides'), { nativeEvent: { contentOffset: { x } } });

function show(options: { loop?: boolean; autoplay?: boolean }) {
  const ref = createRef<SnapHandle>();
  const reported: number[] = [];
  render(
    <Carousel
      {...options}
      ref={ref}
      testID="slides"
      data={['a', 'b', 'c']}
      sliderWidth={100}
      renderItem={() => null}
      onSnapToItem={(index) => reported.push(index)}
    />,
  );
  return { ref, reported };
}

beforeEach(() => jest.useFakeTimers());

test('a move that was asked for is reported once, even when it stalls on the way', () => {
  const { ref, reported } = show({});
  act(() => ref.current?.snapToItem(2));
  // The stall at 90 would round to slide 1, but the pending destination of 200 is used instead, so
  // slide 1 is not reported.
  for (const x of [90, 200]) {
    scrollTo(x);
    pass(500);
  }
  expect(reported).toEqual([2]);
});

test('a swipe back from the first slide of a loop rests on the last, once the finger has lifted', () => {
  const { reported } = show({ loop: true });
  fireEvent(screen.getByTestId('slides'), 'scrollBeginDrag');
  // In a loop the copy of the last slide lies at offset 0 and the first slide at 100. So 10 rounds
  // to position -1, which becomes index (-1 + 3) % 3 = 2.
  scrollTo(10);
  pass(500);
  expect(reported).toEqual([]);
  fireEvent(screen.getByTestId('slides'), 'scrollEndDrag');
  pass(500);
  expect(reported).toEqual([2]);
});

test('autoplay waits for its delay, then goes round', () => {
  const { reported } = show({ autoplay: true });
  pass(5999);
  expect(reported).toEqual([]);
  for (const ms of [1, 5000, 5000]) pass(ms);
  expect(reported).toEqual([1, 2, 0]);
});
