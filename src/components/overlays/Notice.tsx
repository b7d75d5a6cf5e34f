import type { ReactNode } from 'react';
import { useOverlay, useTopModalId } from './overlayStack';

/** Draws its content in place or, while a sheet or popup is open, over that. */
export function Notice({ children }: { children: ReactNode }) {
  useOverlay('notice', children);
  return useTopModalId() === undefined ? children : null;
}
