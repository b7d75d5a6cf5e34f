import { useState } from 'react';
import { useOnChange } from '@/components/hooks/useOnChange';
import { clamp } from '@/components/utils/clamp';
import { MAX_INPUT_QTY } from '@/state/cart/cart';
import { StepperView } from './StepperView';

interface Props {
  quantity: number;
  /** A change is on its way to the server. Once it has ended, taken or refused, `quantity` counts again. */
  isUpdating?: boolean;
  onChange: (quantity: number) => void;
}

export function QuantityStepper({ quantity, isUpdating = false, onChange }: Props) {
  const [draft, setDraft] = useState<number>();
  const [isEmptied, setIsEmptied] = useState(false);
  const committed = draft ?? quantity;

  useOnChange(isUpdating ? undefined : quantity, () => isUpdating || setDraft(undefined));

  function set(wanted: number) {
    const next = clamp(wanted, 1, MAX_INPUT_QTY);
    setIsEmptied(wanted < 1);
    if (next === committed) return;
    setDraft(next);
    onChange(next);
  }
  const endEditing = () => setIsEmptied(false);
  const shown = isEmptied ? 0 : committed;

  return (
    <StepperView
      value={shown ? String(shown) : ''}
      onChangeText={(text) => set(Number(text.replace(/\D/g, '')))}
      onSubmitEditing={endEditing}
      onBlur={endEditing}
      isMinusDisabled={committed <= 1}
      isPlusDisabled={committed >= MAX_INPUT_QTY}
      onStep={(step) => set(shown + step)}
    />
  );
}
