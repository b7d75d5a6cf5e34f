import {
  createContext,
  type ReactNode,
  useContext,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';

/*
 * iOS presents one modal per parent and ignores a second, and on every platform a modal covers the
 * screen's own views. So dialogs, loaders and toasts register here, and the top modal draws them.
 */

interface Overlay {
  /** Rises with the order of appearance. */
  id: number;
  /** A popup blocks what lies under it; a notice does not. The host only presents popups. */
  kind: 'sheet' | 'popup' | 'notice' | 'host';
  content?: ReactNode;
  isAlone: boolean;
  /** Hands an exception of the content, which another modal draws, back to its owner. */
  fail: (error: unknown) => void;
}

/** While a popup below it is open, no other popup or notice is drawn. */
export const ShownAlone = createContext(false);

let overlays: readonly Overlay[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function replace(id: number, ...replacement: Overlay[]) {
  overlays = [...overlays.filter((overlay) => overlay.id !== id), ...replacement].sort((a, b) => a.id - b.id);
  for (const listener of listeners) listener();
}

/** The newest sheet. Without one, popups are drawn by the host or, where none is mounted, by the oldest of them. */
function topModalId(): number | undefined {
  const newestSheet = overlays.filter(({ kind }) => kind === 'sheet').at(-1);
  const oldestPopup = overlays.find(({ kind }) => kind === 'popup');
  const host = overlays.find(({ kind }) => kind === 'host');
  return (newestSheet ?? (oldestPopup && (host ?? oldestPopup)))?.id;
}

/** Keeps an overlay registered while the caller is mounted, and returns its id. */
export function useOverlay(kind: Overlay['kind'], content?: ReactNode): number {
  const [id] = useState(() => ++lastId);
  const isAlone = useContext(ShownAlone);
  const [failure, setFailure] = useState<{ error: unknown }>();
  useLayoutEffect(
    () => replace(id, { id, kind, content, isAlone, fail: (error) => setFailure({ error }) }),
    [id, kind, content, isAlone],
  );
  useLayoutEffect(() => () => replace(id), [id]);
  if (failure) throw failure.error;
  return id;
}

export function useOverlays(): readonly Overlay[] {
  const all = useSyncExternalStore(subscribe, () => overlays);
  const alone = all.find(({ isAlone }) => isAlone);
  return alone ? [alone] : all;
}

export const useTopModalId = () => useSyncExternalStore(subscribe, topModalId);

const isPopupOpen = () => overlays.some(({ kind }) => kind === 'popup');

export const useIsPopupOpen = () => useSyncExternalStore(subscribe, isPopupOpen);
