import { useEffect } from 'react';
import { backKey } from '@/platform/backKey';
import { useLatestCallback } from './useLatestCallback';

/**
 * The handler answers true when it has dealt with the press, and false to pass it on.
 * Returns the same handler as a stable function, for the header's back button.
 */
export function useHardwareBackPress(handler: () => boolean): () => boolean {
  const handlePress = useLatestCallback(handler);
  useEffect(() => backKey.subscribe(handlePress), [handlePress]);
  return handlePress;
}
