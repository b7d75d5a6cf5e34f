import { useCallback, useInsertionEffect, useRef, useState } from 'react';

/** Holds the value of the latest render, for callbacks that outlive the render that made them. */
export function useAlwaysUpdateRef<Value>(value: Value): { readonly current: Value } {
  const ref = useRef(value);
  // Runs before every other effect, also those of children.
  useInsertionEffect(() => {
    ref.current = value;
  });
  return ref;
}

/** State that can be read back at once, before the render that an update brings. */
export function useAlwaysUpdateState<Value>(initial: Value) {
  const [rendered, setRendered] = useState(initial);
  const newest = useRef(initial);
  const getData = useCallback(() => newest.current, []);
  const updateData = useCallback((value: Value) => {
    newest.current = value;
    setRendered(() => value);
  }, []);
  return [getData, updateData, rendered] as const;
}
