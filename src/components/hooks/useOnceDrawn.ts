import { useReducer } from 'react';
import { useOnChange } from './useOnChange';

/**
 * Gives a function that runs the callback once all earlier changes are drawn. A busy phone hears of several taps at once,
 * so a button may be pressed before the choice that it applies is drawn.
 */
export function useOnceDrawn(callback: () => void): () => void {
  const [calls, call] = useReducer((count: number) => count + 1, 0);
  useOnChange(calls, callback);
  return call;
}
