import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { Unsubscribe } from './types';

/** Null means not yet known. */
export interface NetworkState {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}

export interface Reachability {
  /** The address that is polled to learn whether the internet can be reached. */
  probeUrl: string;
  current(): Promise<NetworkState>;
  /** Reports the current state, then every change. */
  subscribe(listener: (state: NetworkState) => void): Unsubscribe;
}

const toState = ({ isConnected, isInternetReachable }: NetInfoState) => ({
  isConnected,
  isInternetReachable,
});

export const reachability: Reachability = {
  probeUrl: 'https://clients3.google.com/generate_204',
  current: async () => toState(await NetInfo.fetch()),
  subscribe: (listener) => NetInfo.addEventListener((state) => listener(toState(state))),
};
