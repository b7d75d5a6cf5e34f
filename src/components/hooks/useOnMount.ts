import { type EffectCallback, useEffect } from 'react';
import { useLatestCallback } from './useLatestCallback';

/** Runs once after the first render; a function that it returns runs on unmount. */
export function useOnMount(effect: EffectCallback): void {
  const run = useLatestCallback(effect);
  useEffect(() => run(), [run]);
}
