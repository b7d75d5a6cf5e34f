import { useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { GraphQLErrorCode } from '@/core/errors/errorCodes';
import { AnalyticsEvents } from '@/core/reporting/AnalyticsEvents';
import {
  useAddToWatchlistSKU,
  useOnWatchedChange,
  useRemoveToWatchlistSKU,
} from '@/features/product/useWatchlistSku';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { PageNotices } from '../pageTypes';
import type { ShownProduct } from './useShownProduct';

export function useWatchlistButton(
  { product, sku, entry, isSignedIn }: ShownProduct,
  { toast, dialog }: PageNotices,
) {
  const navigation = useAppNavigation();
  // By SKU, so that a heart is still right after a look at another colour.
  const [answers, setAnswers] = useState<Record<string, boolean>>({});
  useOnWatchedChange((skuId, isWatched) => setAnswers((known) => ({ ...known, [skuId]: isWatched })));
  const watched = sku !== undefined && (answers[sku.id] ?? sku.isWatched);
  const label = { name: translate('see'), onClick: () => navigation.navigate('WatchListScreen') };

  const [add] = useAddToWatchlistSKU({
    onSuccess() {
      toast.current?.showAlert({ imageType: 'Success', message: translate('watch_list.added'), label });
    },
    onError(code, message) {
      if (code === GraphQLErrorCode.ValidationError)
        toast.current?.showAlert({ imageType: 'Error', message, label });
      else dialog.current?.showAlert({ message });
    },
  });
  const [remove] = useRemoveToWatchlistSKU({
    onSuccess() {
      toast.current?.showAlert({ imageType: 'Success', message: translate('watch_list.deleted') });
    },
    onError: (_code, message) => dialog.current?.showAlert({ message }),
  });

  const toggle = useLatestCallback(() => {
    if (!isSignedIn) return navigation.navigate('LoginScreen');
    if (!sku) return;
    if (watched) remove(sku.id);
    else add(sku.id);
    if (product?.name) AnalyticsEvents.addToWatchlist(product.name, entry.discountPrice);
  });

  return { watched, toggle };
}
