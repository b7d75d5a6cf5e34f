import { Keyboard } from 'react-native';
import type { Unsubscribe } from './types';

export interface KeyboardFacility {
  /** 0 while the keyboard is hidden. */
  height(): number;
  subscribe(listener: (height: number) => void): Unsubscribe;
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
  dismiss: () => Keyboard.dismiss(),
};
