import { startTransition, useState } from 'react';
import { animateNextLayout } from '@/components/utils/animateNextLayout';
import { theme } from '@/theme/theme';
import { useTimeout } from './useTimeout';

/** How fast the device brought a screen up. Screens multiply by it to draw less on slow devices. */
export enum PowerMode {
  LOW = 1,
  MEDIUM = 2,
  HIGH = 3,
}

function powerModeAfter(elapsedMs: number): PowerMode {
  if (elapsedMs < 100) return PowerMode.HIGH;
  return elapsedMs < 150 ? PowerMode.MEDIUM : PowerMode.LOW;
}

interface Options {
  /** An answer that is already here then goes first, so that no skeleton is built only to be replaced. */
  opensWithSkeleton?: boolean;
}

export function useBaseScreen(_name: string, { opensWithSkeleton }: Options = {}) {
  const [firstRenderAt] = useState(Date.now);
  const [measured, setMeasured] = useState<PowerMode>();
  useTimeout(() => {
    animateNextLayout();
    const powerMode = powerModeAfter(Date.now() - firstRenderAt);
    if (opensWithSkeleton) startTransition(() => setMeasured(powerMode));
    else setMeasured(powerMode);
  }, 0);
  return { theme, powerMode: measured ?? PowerMode.LOW, isScreenReady: measured !== undefined };
}
