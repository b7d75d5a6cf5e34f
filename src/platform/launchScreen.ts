import { hide, preventAutoHideAsync } from 'expo-splash-screen';

export interface LaunchScreen {
  /** Keeps the launch screen up until `hide`. Call it before the first render. */
  hold(): void;
  hide(): void;
}

export const launchScreen: LaunchScreen = {
  hold: () => void preventAutoHideAsync().catch(() => {}),
  hide: () => hide(),
};
