/*
 * Reports the network state from the browser's online flag and the virtual device's option, and
 * turns the browser's own events into the connection signal.
 */
import type { NetworkState, Reachability } from './reachability';
import { signals } from './virtual-device/signals';
import { virtualDevice } from './virtual-device/virtualDevice';

function currentState(): NetworkState {
  const isOnline = navigator.onLine && virtualDevice.options.online;
  return { isConnected: isOnline, isInternetReachable: isOnline };
}

for (const event of ['online', 'offline']) window.addEventListener(event, () => signals.connection.emit());

export const reachability: Reachability = {
  probeUrl: '/generate_204',
  current: async () => currentState(),
  subscribe(listener) {
    // The first report comes before the caller holds the function that unsubscribes.
    listener(currentState());
    return signals.connection.subscribe(() => listener(currentState()));
  },
};
