import { useState } from 'react';
import { useOnChange } from './useOnChange';
import { useTimeout } from './useTimeout';

/** `isWaiting`, but true for no longer than `limit` ms at a time. */
export function useShortWait(isWaiting: boolean, limit: number): boolean {
  const [isOver, setIsOver] = useState(false);
  useTimeout(() => setIsOver(true), isWaiting ? limit : null);
  useOnChange(isWaiting, () => setIsOver(false));
  return isWaiting && !isOver;
}
