/**
 * Replaces the window's timer functions with ones that remember the id of each unfinished timer,
 * so that `pendingTimers` can tell how many are left.
 */
const pending = new Set<unknown>();
/**
 * Taken before the swap below, or the tracked versions would call themselves.
 */
const { setTimeout: startTimeout, setInterval: startInterval, clearTimeout: clear } = window;

function trackedTimeout(run: (...values: unknown[]) => void, delay?: number, ...values: unknown[]) {
  const id = startTimeout(() => {
    pending.delete(id);
    run(...values);
  }, delay);
  pending.add(id);
  return id;
}

/**
 * An interval does not end by itself, so its id stays until it is cleared.
 */
function trackedInterval(run: () => void, delay?: number) {
  const id = startInterval(run, delay);
  pending.add(id);
  return id;
}

function trackedClear(id?: number) {
  pending.delete(id);
  clear(id);
}

declare global {
  interface Window {
    pendingTimers(): number;
  }
}
Object.assign(window, {
  setTimeout: trackedTimeout,
  setInterval: trackedInterval,
  clearTimeout: trackedClear,
  clearInterval: trackedClear,
  pendingTimers: () => pending.size,
});

export {};
