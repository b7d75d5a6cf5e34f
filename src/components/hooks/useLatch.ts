import { useState } from 'react';

/** True from when `starts` is, for as long as `lasts` is. */
export function useLatch(starts: boolean, lasts: boolean): boolean {
  const [wasOn, setWasOn] = useState(false);
  const isOn = lasts && (starts || wasOn);
  if (isOn !== wasOn) setWasOn(isOn);
  return isOn;
}
