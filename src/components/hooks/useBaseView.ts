import { useState } from 'react';
import { animateNextLayout } from '@/components/utils/animateNextLayout';
import { theme } from '@/theme/theme';
import { useTimeout } from './useTimeout';

/** With `checkScreenReady`, `isScreenReady` turns true one timer turn after the first render. */
export function useBaseView(
  _name: string,
  _key?: string | number | null,
  { checkScreenReady = false }: { checkScreenReady?: boolean } = {},
) {
  const [isScreenReady, setIsScreenReady] = useState(false);
  useTimeout(
    () => {
      animateNextLayout();
      setIsScreenReady(true);
    },
    checkScreenReady ? 0 : null,
  );
  return { theme, isScreenReady };
}
