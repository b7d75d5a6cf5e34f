import { useEffect, useRef, useState } from 'react';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { DELAY_SEARCH_DURATION } from '@/config/constants';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { SearchAutocompleteActions, type SearchSuggestion } from '@/state/catalogue/autocomplete';

/** The suggestions received last. They are held here because each request empties the slice. */
export function useSuggestions(query: string, onError: (message: string | undefined) => void) {
  const dispatch = useAppDispatch();
  const { isFetching, isFailure, payload, error } = useAppSelector((state) => state.autocomplete);
  const [suggestions, setSuggestions] = useState<readonly SearchSuggestion[]>([]);
  // Search screens lower in the stack watch the same slice.
  const isAsking = useRef(false);

  useEffect(() => {
    if (query === '') return;
    const timer = setTimeout(() => {
      isAsking.current = true;
      dispatch(SearchAutocompleteActions.searchAutocompleteRequest(query));
    }, DELAY_SEARCH_DURATION);
    return () => clearTimeout(timer);
  }, [dispatch, query]);

  useFlagFell(isFetching, () => {
    if (!isAsking.current) return;
    isAsking.current = false;
    if (isFailure) onError(error?.message);
    else setSuggestions(payload?.data ?? []);
  });

  return suggestions;
}
