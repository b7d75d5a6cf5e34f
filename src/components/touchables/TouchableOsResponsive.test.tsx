import { fireEvent, render, screen } from '@testing-library/react-native';
import { TouchableOsResponsive } from './TouchableOsResponsive';

const workerId = process.env.JEST_WORKER_ID;
const touchable = (onPress: () => void) => <TouchableOsResponsive testID="btn" onPress={onPress} />;
const tap = () => fireEvent.press(screen.getByTestId('btn'));

beforeEach(() => {
  jest.useFakeTimers();
  // Presses are only held back outside the test runner.
  delete process.env.JEST_WORKER_ID;
});
afterEach(() => {
  process.env.JEST_WORKER_ID = workerId;
});

test('a double tap across a redraw fires once, with the handler of the last tap', () => {
  const [first, second, third] = [jest.fn(), jest.fn(), jest.fn()];
  render(touchable(first));
  tap();
  jest.advanceTimersByTime(200);
  screen.rerender(touchable(second));
  tap();
  screen.rerender(touchable(third));

  jest.advanceTimersByTime(249);
  expect(second).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect([first, second, third].map((handler) => handler.mock.calls.length)).toEqual([0, 1, 0]);
});

test('a pending press never reaches a removed owner', () => {
  const onPress = jest.fn();
  render(touchable(onPress));
  tap();
  screen.unmount();
  jest.runAllTimers();
  expect(onPress).not.toHaveBeenCalled();
});
