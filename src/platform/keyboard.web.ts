/*
 * Remembers the last height that the virtual keyboard signalled, so that `height` can answer at
 * any time.
 */
import { Keyboard } from 'react-native';
import type { KeyboardFacility } from './keyboard';
import { signals } from './virtual-device/signals';

let current = 0;

signals.keyboard.subscribe((height) => {
  current = height;
});

export const keyboard: KeyboardFacility = {
  height: () => current,
  subscribe: signals.keyboard.subscribe,
  isAboveNavigationBar: false,
  dismiss() {
    Keyboard.dismiss();
    // The signal comes back through the subscription above, which sets `current` to 0.
    if (current > 0) signals.keyboard.emit(0);
  },
};
