import { Keyboard, Platform } from 'react-native';
import type { Unsubscribe } from './types';

export interface KeyboardFacility {
  /** 0 while it is hidden. */
  height(): number;
  subscribe(listener: (height: number) => void): Unsubscribe;
  /** Android measures the height from the top of the navigation bar, which the edge-to-edge window lies under. */
  isAboveNavigationBar: boolean;
  dismiss(): void;
}

export const keyboard: KeyboardFacility = {
  height: () => Keyboard.metrics()?.height ?? 0,
  subscribe(listener) {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', (event) => listener(event.endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => listener(0)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
  isAboveNavigationBar: Platform.OS === 'android',
  dismiss: () => Keyboard.dismiss(),
};
