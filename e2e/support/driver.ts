import type { Action } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/RootState';
import type { RouteName } from '@/navigation/routes';

export const SEED_KEY = 'journeySeed';

/** What an earlier run of the application is taken to have left on the phone. */
export interface Seed {
  storage: Record<string, string>;
  slices: { [Key in keyof RootState]?: Partial<RootState[Key]> };
  session?: {
    username: string;
    attributes: { email: string; email_verified: boolean; name: string };
    tokens: { AccessToken: string; IdToken: string; RefreshToken: string };
  };
}

/** The journeys' way into the running application. Only their own build has it. */
interface Driver {
  state(): RootState;
  dispatch(action: Action): void;
  currentRoute(): string | undefined;
  stored(key: string): Promise<string | null>;
  openRoute(name: RouteName, params?: object): void;
  /** Closes every screen, the tabs too, and leaves this one. */
  resetTo(name: RouteName): void;
  /** Cuts the splash screen's wait short once the start-up requests are answered. True when it is gone. */
  leaveSplash(): boolean;
}

declare global {
  interface Window {
    driver: Driver;
  }
}
