import { useEffect, useState } from 'react';
import { keyboard } from '@/platform/keyboard';

/** 0 while the keyboard is hidden. */
export function useKeyboardHeight(): number {
  const [height, setHeight] = useState(keyboard.height);
  useEffect(() => keyboard.subscribe(setHeight), []);
  return height;
}
