import { Linking } from 'react-native';
import type { Unsubscribe } from './types';
import { isOpenableAddress } from './webAddress';

export interface Links {
  /** The link that started the app. */
  getInitialUrl(): Promise<string | null>;
  subscribe(listener: (url: string) => void): Unsubscribe;
  /** Hands an address to the system. Answers false when it is unsafe, or when nothing opens it. */
  open(url: string): Promise<boolean>;
  /** The application's own page. Apple refuses apps that open any other. */
  openAppSettings(): Promise<boolean>;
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
};
