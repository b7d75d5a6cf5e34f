import { useCallback, useEffect, useRef, useState } from 'react';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { DELAY_SEARCH_DURATION } from '@/config/constants';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { SearchAutocompleteActions, type SearchSuggestion } from '@/state/catalogue/autocomplete';

/** The suggestions received last. They are held here because each request empties the slice. */
export function useSuggestions(query: string, onError: (message: string | undefined) => void) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { data, isFetching, isFailure, payload, error } = useAppSelector((state) => state.autocomplete);
  const [suggestions, setSuggestions] = useState<readonly SearchSuggestion[]>([]);
  const [lostQuery, setLostQuery] = useState<string>();
  // Search screens lower in the stack watch the same slice.
  const asked = useRef<string>(undefined);

  const ask = useCallback(() => {
    asked.current = query;
    dispatch(SearchAutocompleteActions.searchAutocompleteRequest(query));
  }, [dispatch, query]);

  useEffect(() => {
    if (query === '') return;
    const timer = setTimeout(ask, DELAY_SEARCH_DURATION);
    return () => clearTimeout(timer);
  }, [ask, query]);
  useOnReturn(query === lostQuery ? ask : undefined);

  useFlagFell(isFetching, () => {
    const wanted = asked.current;
    if (wanted === undefined) return;
    asked.current = undefined;
    // Another search screen's request may have replaced this one's.
    const isOwn = data === wanted;
    const isLost = isFailure || !isOwn;
    setLostQuery(isLost ? wanted : undefined);
    if (!isLost) setSuggestions(payload?.data ?? []);
    // An alert would stand over the product that was opened meanwhile, and one is enough.
    else if (isOwn && wanted !== lostQuery && navigation.isFocused()) onError(error?.message);
  });

  return suggestions;
}
