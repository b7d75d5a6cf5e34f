import { Linking } from 'react-native';
import type { Unsubscribe } from './types';
import { isOpenableAddress } from './webAddress';

export interface Links {
  /** The link that started the app. */
  getInitialUrl(): Promise<string | null>;
  subscribe(listener: (url: string) => void): Unsubscribe;
  /** Hands an address to the system. Answers false when it is unsafe, or when nothing opens it. */
  open(url: string): Promise<boolean>;
  openAppSettings(): Promise<boolean>;
  /** The page on which iOS switches location services on. */
  openLocationSettings(): Promise<boolean>;
}

const succeeds = (opening: Promise<unknown>) =>
  opening.then(
    () => true,
    () => false,
  );

export const links: Links = {
  getInitialUrl: async () => (await Linking.getInitialURL().catch(() => null)) ?? null,
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  open: async (url) => isOpenableAddress(url) && succeeds(Linking.openURL(url)),
  openAppSettings: () => succeeds(Linking.openSettings()),
  openLocationSettings: async () =>
    (await links.open('App-Prefs:Privacy&path=LOCATION')) || links.openAppSettings(),
};
