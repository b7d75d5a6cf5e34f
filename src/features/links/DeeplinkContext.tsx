import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { store } from '@/core/store/storeHandle';
import { storage } from '@/platform/storage';
import { type DeeplinkData, isDeeplinkData, NO_TARGET } from './DeeplinkData';

const LINK_KEY = 'deeplink';
const TARGET_KEY = 'deeplinkData';

interface PendingLink {
  /** The link as it was received. */
  deepLinkUrl: string | null;
  /** The key of the screen that lay over the tabs when it came. */
  cameOver?: string;
  /** Its translation, which waits for the home tab to open it. The `type` is empty while there is none. */
  deeplinkData: DeeplinkData;
}

interface DeeplinkContextValue extends PendingLink {
  setDeeplinkUrl(url: string): void;
  changeData(target: DeeplinkData): void;
  clearDeeplink(): void;
}

const NOTHING_PENDING: PendingLink = { deepLinkUrl: null, cameOver: undefined, deeplinkData: NO_TARGET };

const ignore = () => {};

/** The key of the screen that lies over the tabs, or over the start, whose place they take. */
export const coveringRouteKey = () => store.getState().nav.routes.slice(1).at(-1)?.key;

const DeeplinkContext = createContext<DeeplinkContextValue>({
  ...NOTHING_PENDING,
  setDeeplinkUrl: ignore,
  changeData: ignore,
  clearDeeplink: ignore,
});

async function readStored(): Promise<PendingLink> {
  const deepLinkUrl = await storage.getItem(LINK_KEY);
  const target: unknown = JSON.parse((await storage.getItem(TARGET_KEY)) ?? 'null');
  return { deepLinkUrl, deeplinkData: isDeeplinkData(target) ? target : NO_TARGET };
}

function createOperations(setPending: (change: (pending: PendingLink) => PendingLink) => void) {
  // One after another, so that the restore cannot overwrite the link that started the app.
  let queue = Promise.resolve();
  const enqueue = (step: () => Promise<Partial<PendingLink>>) => {
    queue = queue.then(step).then((change) => setPending((pending) => ({ ...pending, ...change })), ignore);
  };
  const change = (fields: Partial<PendingLink>, write: () => Promise<unknown>) =>
    enqueue(() =>
      write()
        .catch(ignore)
        .then(() => fields),
    );

  return {
    restore: () => enqueue(readStored),
    /** Drops the target of an earlier link that still waits. */
    setDeeplinkUrl: (url: string) =>
      change({ deepLinkUrl: url, cameOver: coveringRouteKey(), deeplinkData: NO_TARGET }, () =>
        Promise.all([storage.setItem(LINK_KEY, url), storage.removeItem(TARGET_KEY)]),
      ),
    changeData: (target: DeeplinkData) =>
      change({ deeplinkData: target }, () => storage.setItem(TARGET_KEY, JSON.stringify(target))),
    clearDeeplink: () =>
      change(NOTHING_PENDING, () =>
        Promise.all([storage.removeItem(LINK_KEY), storage.removeItem(TARGET_KEY)]),
      ),
  };
}

/** Keeps a link that is not opened yet, also across a restart. */
export function DeeplinkContextProvider({ children }: { children: ReactNode }) {
  const [pending, setPending] = useState(NOTHING_PENDING);
  const [operations] = useState(() => createOperations(setPending));
  useEffect(operations.restore, []);

  const value = useMemo(() => ({ ...pending, ...operations }), [pending, operations]);
  return <DeeplinkContext value={value}>{children}</DeeplinkContext>;
}

export const useDeepLinkContext = () => useContext(DeeplinkContext);
