import { useState } from 'react';
import { useTimeout } from '@/components/hooks/useTimeout';

const SPIN_MS = 1000;

/** `spin(action)` makes a press handler that runs the action at once and keeps the button busy for a second. */
export function usePressSpinner() {
  const [isSpinning, setIsSpinning] = useState(false);
  useTimeout(() => setIsSpinning(false), isSpinning ? SPIN_MS : null);
  const spin = (action: () => void) => () => {
    setIsSpinning(true);
    action();
  };
  return { isSpinning, spin };
}
