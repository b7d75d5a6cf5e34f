/*
 * Reduces React Native's app states to active, inactive and background, both for the current state
 * and for changes.
 */
import { AppState, type AppStateStatus } from 'react-native';
import type { AppStatus, Unsubscribe } from './types';

export interface AppStateFacility {
  current(): AppStatus;
  subscribe(listener: (status: AppStatus) => void): Unsubscribe;
}

/**
 * React Native also knows `unknown` and `extension`, and these count as active.
 */
const toStatus = (state: AppStateStatus): AppStatus =>
  state === 'background' || state === 'inactive' ? state : 'active';

export const appState: AppStateFacility = {
  current: () => toStatus(AppState.currentState),
  subscribe(listener) {
    const subscription = AppState.addEventListener('change', (state) => listener(toStatus(state)));
    return () => subscription.remove();
  },
};
