import { useState } from 'react';
import { translate } from '@/i18n/translator';
import { amountErrorOf, withGrouping, withoutGrouping } from './confirmationRules';

/** An empty field with an error shows the prompt as its text. It does so only without the focus, or typing would add to it. */
export function useAmountField(checksChanges: boolean) {
  const [text, setText] = useState('');
  const [error, setError] = useState<string>();
  const [isFocused, setFocused] = useState(false);
  const [isLabelShort, setLabelShort] = useState(false);
  const prompt = translate('confirm_payment.placeholder_total_payment');

  /** @returns the digits, when they pass */
  function check(): string | undefined {
    const fault = amountErrorOf(text);
    setError(fault);
    if (!fault) return withoutGrouping(text);
    setText('');
    setLabelShort(true);
    return undefined;
  }

  return {
    check,
    isEmpty: text === '',
    input: {
      value: text || (error && !isFocused ? prompt : ''),
      label: isLabelShort || text ? translate('confirm_payment.total_payment') : prompt,
      error,
      onChangeText(typed: string) {
        setText(withGrouping(typed));
        if (checksChanges) setError(amountErrorOf(typed));
      },
      onFocus() {
        setFocused(true);
        setLabelShort(true);
      },
      onBlur() {
        setFocused(false);
        if (!text) setLabelShort(false);
      },
    },
  };
}
