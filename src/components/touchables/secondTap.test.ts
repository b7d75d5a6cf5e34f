import type { GestureResponderEvent } from 'react-native';
import { isStrayTap } from './secondTap';

const touchAt = (timestamp: number) =>
  ({ nativeEvent: { pageX: 20, pageY: 60, timestamp } }) as GestureResponderEvent;

test("a form's back arrow hands over to the next one at once, but is not pressed by a second tap", () => {
  expect(isStrayTap(touchAt(0), 'back.checkout')).toBe(false);
  expect(isStrayTap(touchAt(800), 'back')).toBe(false);
  expect(isStrayTap(touchAt(1600), 'back.checkout')).toBe(true);
});
