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
  const [marks, setMarks] = useState<Record<string, boolean>>({});
  const mark = (skuId: string, isWatched: boolean) => setMarks((held) => ({ ...held, [skuId]: isWatched }));
  useOnWatchedChange(mark);
  const watched = sku !== undefined && (marks[sku.id] ?? sku.isWatched);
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
    mark(sku.id, !watched);
    if (watched) remove(sku.id);
    else add(sku.id);
    if (product?.name) AnalyticsEvents.addToWatchlist(product.name, entry.discountPrice);
  });

  return { watched, toggle };
}
