import { useOnChange } from './useOnChange';

/** Runs when the flag goes from true to anything else: a slice's `isFetching` at the end of a request. */
export function useFlagFell(flag: boolean | null | undefined, onFall: () => void): void {
  useOnChange(Boolean(flag), (isRaised) => {
    if (!isRaised) onFall();
  });
}
