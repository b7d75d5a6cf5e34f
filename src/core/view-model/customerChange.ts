import { LoginSelectors } from '@/core/session/login';
import type { StoreHandle } from '@/core/store/storeHandle';
import { readTogether } from './sharedReads';

type Watcher = (isSignedIn: boolean) => void;

const watchers = new Set<Watcher>();

/** Calls back at each sign-in and sign-out, before anything is drawn for the new customer. */
export function onCustomerChange(watcher: Watcher): () => void {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

/** Forgets the cached answers with their customer, and tells the watchers. */
export function followCustomers(store: StoreHandle, forget: () => void): void {
  let wasSignedIn = LoginSelectors.isSignedIn(store.getState());
  store.subscribe(() => {
    const isSignedIn = LoginSelectors.isSignedIn(store.getState());
    if (isSignedIn === wasSignedIn) return;
    wasSignedIn = isSignedIn;
    forget();
    readTogether(() => {
      for (const watcher of [...watchers]) watcher(isSignedIn);
    });
  });
}
