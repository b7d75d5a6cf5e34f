import { NavigationContext } from '@react-navigation/native';
import { pass } from '@test/timers';
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import type { ContextType } from 'react';
import { TouchableOsResponsive } from './TouchableOsResponsive';

const workerId = process.env.JEST_WORKER_ID;
const touchable = (onPress: () => void) => <TouchableOsResponsive testID="btn" onPress={onPress} />;
const tap = () => fireEvent.press(screen.getByTestId('btn'));

let start = 0;
beforeEach(() => {
  // The last tap is remembered from test to test, and must be long ago.
  start += 60_000;
  jest.useFakeTimers({ now: start });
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

test.each(['greyed', 'covered'])(
  'a slow double tap buys once: the second finger lifts from a button that the first tap has %s',
  async (how) => {
    const finger = userEvent.setup({ advanceTimers: pass });
    const buy = jest.fn(() => screen.rerender(button()));
    const hasBought = () => buy.mock.calls.length > 0;
    const navigation = { isFocused: () => !(how === 'covered' && hasBought()) };
    const button = () => (
      <NavigationContext value={navigation as unknown as ContextType<typeof NavigationContext>}>
        <TouchableOsResponsive testID="btn" disabled={how === 'greyed' && hasBought()} onPress={buy} />
      </NavigationContext>
    );
    render(button());

    await finger.press(screen.getByTestId('btn'));
    await finger.longPress(screen.getByTestId('btn'), { duration: 300 });
    pass(1000);
    expect(buy).toHaveBeenCalledTimes(1);
  },
);
