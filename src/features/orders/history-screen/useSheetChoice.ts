import { useState } from 'react';
import { useOnChange } from '@/components/hooks/useOnChange';

export interface FilterSheetProps {
  isVisible: boolean;
  /** When it turns true, the sheet returns to its first choice. */
  resetState: boolean;
  /** Asks the owner to hide the sheet. */
  toggleModal: () => void;
}

/** A filter sheet's choice, which outlasts its closing, applied or not. */
export function useSheetChoice<Choice>(first: Choice, resetState: boolean) {
  const [choice, setChoice] = useState(first);
  useOnChange(resetState, (isReset) => {
    if (isReset) setChoice(first);
  });
  return [choice, setChoice] as const;
}
