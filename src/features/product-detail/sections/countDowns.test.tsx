import { act, render, screen } from '@testing-library/react-native';
import { FlashSale } from '../flash-sale/FlashSale';
import type { ProductEvent } from '../pageTypes';
import { CountDownDays2 } from './CountDownDays2';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const tick = () => act(() => jest.advanceTimersByTime(1000));

test('the promotion finishes once after a stay in the background of no whole number of seconds', () => {
  const onFinish = jest.fn();
  render(<CountDownDays2 remainingTime={90_061} onFinish={onFinish} />);
  expect(screen.getByText('01 hari')).toBeOnTheScreen();
  expect(screen.getByText('01:01:01')).toBeOnTheScreen();

  jest.setSystemTime(Date.now() + 90_058_700);
  tick();
  expect(screen.getByText('00:00:01')).toBeOnTheScreen();
  expect(onFinish).not.toHaveBeenCalled();
  tick();
  tick();
  expect(screen.getByText('00:00:00')).toBeOnTheScreen();
  expect(onFinish).toHaveBeenCalledTimes(1);
});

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
