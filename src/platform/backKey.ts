import { BackHandler } from 'react-native';
import type { Unsubscribe } from './types';

export interface BackKey {
  /** The newest handler is asked first; answering true ends the press. */
  subscribe(handler: () => boolean): Unsubscribe;
  exitApp(): void;
}

export const backKey: BackKey = {
  subscribe(handler) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  },
  exitApp: () => BackHandler.exitApp(),
};
