import { useEffect, useState } from 'react';
import type { ViewModelState } from '@/core/view-model/ViewModel';
import { isOnItsWay } from './homeEntries';

const LONGEST_WAIT_MS = 4000;

/**
 * The place of the part whose turn it is: the parts of a page appear from the top down, as one that came later would
 * push those below it away. None is waited for long, nor twice before `startOver`.
 */
export function useTurn(parts: readonly ViewModelState<unknown>[]) {
  const [turn, setTurn] = useState(0);
  const awaited = parts[turn];
  if (awaited && !isOnItsWay(awaited)) setTurn(turn + 1);

  const end = parts.length;
  useEffect(() => {
    if (turn === end) return undefined;
    const timer = setTimeout(() => setTurn(end), LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [turn, end]);
  return [turn, () => setTurn(0)] as const;
}
