import { useRef, useState } from 'react';
import type { AlertDialogHandle } from '@/components/dialogs/AlertDialog';
import { useTimeout } from '@/components/hooks/useTimeout';
import type { SearchScreenParams } from '@/navigation/params/catalogue';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { listParamsOf, scopeLabelOf } from './searchRules';
import { useSuggestions } from './useSuggestions';

/** Lets the screen slide in and the keyboard rise first. */
const CONTENT_DELAY_MS = 500;

export function useSearchScreen() {
  const navigation = useAppNavigation();
  const params = useRouteParams('SearchScreen');
  const alert = useRef<AlertDialogHandle>(null);
  const [query, setQuery] = useState(params.searchValue ?? '');
  const [isContentShown, setIsContentShown] = useState(false);
  useTimeout(() => setIsContentShown(true), CONTENT_DELAY_MS);

  const suggestions = useSuggestions(query, (message) => alert.current?.showAlert(message, 'error'));
  const scopeLabel = scopeLabelOf(params);

  const navigateToPlp = (keyword: string, scope?: SearchScreenParams) =>
    navigation.replace('ProductListScreen2', listParamsOf(keyword, scope));

  return {
    alert,
    query,
    setQuery,
    isContentShown,
    suggestions,
    scopeLabel,
    submit() {
      if (query !== '') navigateToPlp(query, scopeLabel ? params : undefined);
    },
    searchShop: (keyword: string) => navigateToPlp(keyword),
    openSuggestion: (idItem: number) => navigation.push('ProductDetailScreen', { idItem }),
  };
}
