import { useState } from 'react';
import { useFocus } from './useFocus';

export function useIsFocus(): boolean {
  const [isFocused, setIsFocused] = useState(true);
  useFocus(
    () => setIsFocused(true),
    () => setIsFocused(false),
  );
  return isFocused;
}
