/*
 * Keeps a quantity from 1 to 99 beside a flag for an emptied field.
 */
import { useState } from 'react';

const MAX_QUANTITY = 99;

/** `quantity` is the last valid number, which counts while the field is empty. */
export function useQuantity() {
  const [quantity, setQuantity] = useState(1);
  const [isEmptied, setIsEmptied] = useState(false);
  // An emptied field steps from 1, so plus one gives 2.
  const shown = isEmptied ? 1 : quantity;

  function set(wanted: number) {
    // NaN from an empty text fails here too, which keeps the last number.
    const isValid = wanted >= 1;
    setIsEmptied(!isValid);
    if (isValid) setQuantity(Math.min(wanted, MAX_QUANTITY));
  }

  return {
    quantity,
    text: isEmptied ? '' : String(quantity),
    canDecrease: shown > 1,
    canIncrease: shown < MAX_QUANTITY,
    step: (by: number) => set(shown + by),
    type: (text: string) => set(Number.parseInt(text, 10)),
    restore: () => setIsEmptied(false),
  };
}
