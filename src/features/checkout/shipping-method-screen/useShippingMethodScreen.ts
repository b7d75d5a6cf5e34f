import { useRef, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnChange } from '@/components/hooks/useOnChange';
import { usePullToRefresh } from '@/components/lists/usePullToRefresh';
import { IDInvoiceType } from '@/config/constants';
import { useAppSelector } from '@/core/store/hooks';
import { hasSameContent } from '@/core/view-model/connection';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import { useLoadForBranch } from '@/features/branch/useLoadForBranch';
import type { CheckoutTypeOptionType } from '@/graphql/generated/schema';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { type ListedStore, toRequestItems } from './shippingWays';
import { useShippingMethodSelectedViewModel, useShippingMethodViewModel } from './useShippingMethodViewModel';

export function useShippingMethodScreen() {
  const navigation = useAppNavigation();
  const { itemsSelected } = useRouteParams('ShippingMethodScreen');
  const items = useAppSelector(({ cart }) => toRequestItems(itemsSelected, cart.payload), hasSameContent);
  const toast = useRef<AlertMessageHandle>(null);
  const [wantedType, chooseType] = useState<CheckoutTypeOptionType>('ONLINE');
  const [isGuideOpen, setIsGuideOpen] = useState(false);

  const [getShippingMethod, { called, loading, data, error }] = useShippingMethodViewModel();
  // A cart opened above this screen may have changed the region to one without the chosen way.
  const isOffered = data.types.some(({ type, isEnabled }) => type === wantedType && isEnabled);
  const chosenType = isOffered ? wantedType : 'ONLINE';
  const way = useShippingMethodSelectedViewModel({ shippingMethod: data, shippingType: chosenType });
  const load = useLoadForBranch(() => void getShippingMethod({ input: { items } }));
  // A store's page may correct a quantity, and a cart opened above this screen comes back with its own selection.
  useOnChange(items, load);
  useOnReturn(error ? load : undefined);

  const openStore = useLatestCallback(({ options }: ListedStore) => {
    const optionId = options?.[0]?.id;
    if (optionId)
      navigation.navigate('CheckoutDetailScreen', {
        shippingMethodType: chosenType,
        optionId,
        itemsSelected,
      });
  });
  const openScanner = useLatestCallback(() =>
    navigation.navigate('QrCodeScreen', { shipping_method: { invoice_type: IDInvoiceType.DIRECT_STORE } }),
  );

  return {
    toast,
    items,
    isLoading: loading || !called,
    failure: error && { message: error.message, onRetry: load },
    pull: usePullToRefresh(loading, load),
    announcements: data.announcements,
    ways: data.types,
    chosenType,
    chooseType,
    stores: way?.stores ?? [],
    fees: way?.fees ?? [],
    explain: (message: string) => toast.current?.showAlert({ message, imageType: 'Error' }),
    openStore,
    openScanner,
    isGuideOpen,
    openGuide: useLatestCallback(() => setIsGuideOpen(true)),
    closeGuide: () => setIsGuideOpen(false),
  };
}
