import { useState } from 'react';

/** `value`, or what it last was while it is undefined. */
export function useLastKnown<Value>(value: Value | undefined): Value | undefined {
  const [last, setLast] = useState(value);
  const known = value ?? last;
  if (known !== last) setLast(known);
  return known;
}
