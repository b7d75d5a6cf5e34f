/*
 * Turns typing and presses into quantities from 1 to MAX_INPUT_QTY for a parent that owns the
 * number, remembering only whether the field was emptied.
 */
import { useState } from 'react';
import { clamp } from '@/components/utils/clamp';
import { MAX_INPUT_QTY } from '@/state/cart/cart';
import { StepperView } from './StepperView';

interface Props {
  quantity: number;
  onChange: (quantity: number) => void;
}

export function QuantityStepper({ quantity, onChange }: Props) {
  const [isEmptied, setIsEmptied] = useState(false);

  function set(wanted: number) {
    const next = clamp(wanted, 1, MAX_INPUT_QTY);
    // Clearing the field reports 1 but shows nothing until blur or submit, leaving room to type a
    // new number.
    setIsEmptied(wanted < 1);
    if (next !== quantity) onChange(next);
  }
  const endEditing = () => setIsEmptied(false);
  // Emptied counts as 0, so plus gives 1: already the quantity, hence not reported, but shown
  // again.
  const shown = isEmptied ? 0 : quantity;

  return (
    <StepperView
      value={shown ? String(shown) : ''}
      onChangeText={(text) => set(Number(text.replace(/\D/g, '')))}
      onSubmitEditing={endEditing}
      onBlur={endEditing}
      isMinusDisabled={quantity <= 1}
      isPlusDisabled={quantity >= MAX_INPUT_QTY}
      onStep={(step) => set(shown + step)}
    />
  );
}
