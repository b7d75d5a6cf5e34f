import { useDeferredCall } from './useDeferredCall';

/** Runs once the calls have paused for `wait` ms. A pending call is dropped on unmount. */
export function useDebounce<Args extends unknown[]>(callback: (...args: Args) => void, wait = 500) {
  return useDeferredCall(callback, wait, 'lastCall');
}
