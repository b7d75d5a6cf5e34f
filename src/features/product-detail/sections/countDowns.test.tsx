import { act, render, screen } from '@testing-library/react-native';
import { FlashSale } from '../flash-sale/FlashSale';
import type { ProductEvent } from '../pageTypes';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const tick = () => act(() => jest.advanceTimersByTime(1000));

test('a flash sale shows all its hours, and reports its end once', () => {
  const onTimerEnd = jest.fn();
  const now = Math.floor(Date.now() / 1000);
  render(
    <FlashSale data={{ start: now - 1, end: now + 26 * 3600 } as ProductEvent} onTimerEnd={onTimerEnd} />,
  );
  expect(screen.getByTestId('viewCountDown')).toHaveTextContent('260000');
  expect(onTimerEnd).not.toHaveBeenCalled();

  jest.setSystemTime(Date.now() + 26 * 3_600_000);
  tick();
  tick();
  expect(onTimerEnd).toHaveBeenCalledTimes(1);
});
