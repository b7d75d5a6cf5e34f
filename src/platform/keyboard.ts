import { Keyboard } from 'react-native';
import { device } from './device';
import type { Unsubscribe } from './types';

export interface KeyboardFacility {
  /** How much of the window it covers, from the bottom edge; 0 while it is hidden. */
  height(): number;
  subscribe(listener: (height: number) => void): Unsubscribe;
  dismiss(): void;
}

// Android measures it from the top of the navigation bar, which the edge-to-edge window lies under.
const coveredBy = (metrics?: { height: number }) =>
  metrics ? metrics.height + (device.os === 'android' ? device.insets.bottom : 0) : 0;

export const keyboard: KeyboardFacility = {
  height: () => coveredBy(Keyboard.metrics()),
  subscribe(listener) {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', (event) => listener(coveredBy(event.endCoordinates))),
      Keyboard.addListener('keyboardDidHide', () => listener(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
  dismiss: () => Keyboard.dismiss(),
};
