import { type ReactNode, useDeferredValue } from 'react';

/** For what starts below the fold: the rest of the screen is shown without waiting for it. */
export function AfterFirstDraw({ children }: { children: ReactNode }) {
  return useDeferredValue(true, false) ? children : null;
}
