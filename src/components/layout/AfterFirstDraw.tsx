import type { ReactNode } from 'react';
import { useAfterPaint } from '@/components/hooks/useAfterPaint';

/** For what starts below the fold: the rest of the screen is shown without waiting for it. */
export function AfterFirstDraw({ children }: { children: ReactNode }) {
  return useAfterPaint(true, false) ? children : null;
}
