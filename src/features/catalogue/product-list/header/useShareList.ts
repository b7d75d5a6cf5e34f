/*
 * Gives a screen its share handler, which builds the content from the route's params and the
 * event, then opens the share sheet or reports an error. Each press takes a number from the ref,
 * which outlives renders.
 */
import { useRef } from 'react';
import type { EventDetail } from '@/features/product/lists/ProductListState';
import { translate } from '@/i18n/translator';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { shareSheet } from '@/platform/shareSheet';
import { shareContentOf } from './shareList';

export function useShareList(event: EventDetail | null | undefined, onError: (message: string) => void) {
  const navigation = useAppNavigation();
  const params = useRouteParams('ProductListScreen2');
  const presses = useRef(0);

  return async () => {
    const press = ++presses.current;
    // A failure becomes null instead of throwing, so it too passes the check below, and an
    // outdated press reports no error.
    const content = await shareContentOf(params, event).catch(() => null);
    // The picture may be slow: another press has replaced this one, or the customer has gone on.
    if (press !== presses.current || !navigation.isFocused()) return;
    if (content) void shareSheet.open(content);
    else onError(translate('error.undefined'));
  };
}
