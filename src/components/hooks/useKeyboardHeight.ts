import { useEffect, useState } from 'react';
import { keyboard } from '@/platform/keyboard';
import { useBarMetrics } from '@/theme/Metrics';

/** How much of the window the keyboard covers, from the bottom edge; 0 while it is hidden. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(keyboard.height);
  const { navBarPaddingBottom } = useBarMetrics();
  useEffect(() => keyboard.subscribe(setHeight), []);
  return height > 0 && keyboard.isAboveNavigationBar ? height + navBarPaddingBottom : height;
}
