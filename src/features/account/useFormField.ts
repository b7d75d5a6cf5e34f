import { useState } from 'react';

export interface FormField {
  value: string;
  /** Absent until the first `check`; from then on it follows every change. */
  error: string | undefined;
  change(value: string): void;
  /** Starts showing the error. @returns whether the value is valid */
  check(): boolean;
  /** Shows the server's objection to the value, until the value changes. */
  refuse(message: string): void;
}

export function useFormField(rule: (value: string) => string | undefined, initialValue = ''): FormField {
  const [{ value, refusal }, setEntry] = useState<{ value: string; refusal?: string }>({
    value: initialValue,
  });
  const [isChecked, setIsChecked] = useState(false);
  const error = refusal ?? rule(value);

  function check() {
    setIsChecked(true);
    return error === undefined;
  }

  return {
    value,
    error: isChecked ? error : undefined,
    change: (next) => setEntry({ value: next }),
    check,
    refuse: (message) => setEntry((entry) => ({ ...entry, refusal: message })),
  };
}

/** Checks every field, so that all errors show at once. */
export const checkAll = (...fields: FormField[]) => fields.map((field) => field.check()).every(Boolean);
