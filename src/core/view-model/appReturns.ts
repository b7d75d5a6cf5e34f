import { appState } from '@/platform/appState';
import { timeSince } from '@/platform/clock';
import { readTogether } from './sharedReads';

const HALF_A_MINUTE = 30_000;

const watchers = new Set<() => void>();
let leftAt = appState.current() === 'active' ? undefined : Date.now();
let absences = 0;

appState.subscribe((status) => {
  if (status !== 'active') {
    leftAt ??= Date.now();
    return;
  }
  if (leftAt !== undefined && timeSince(leftAt) >= HALF_A_MINUTE) absences += 1;
  leftAt = undefined;
  readTogether(() => {
    for (const watcher of [...watchers]) watcher();
  });
});

/** Calls back each time the customer comes back to the app. */
export function onAppReturn(watcher: () => void): () => void {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

/** How often the customer has been away for half a minute or more. What was read before the last time may have changed. */
export const countAbsences = () => absences;
