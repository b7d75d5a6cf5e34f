import { useDeferredCall } from './useDeferredCall';

/** Runs at most once every `wait` ms, at the end of the window. A pending call is dropped on unmount. */
export function useThrottle<Args extends unknown[]>(callback: (...args: Args) => void, wait = 500) {
  return useDeferredCall(callback, wait, 'firstCall');
}
