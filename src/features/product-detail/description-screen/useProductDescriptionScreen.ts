import { useRef, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useBaseScreen } from '@/components/hooks/useBaseScreen';
import { useTimeout } from '@/components/hooks/useTimeout';
import { jump } from '@/features/links/jump';
import { usePageTranslate } from '@/features/links/usePageTranslate';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';

/** The native stack's transition is no interaction that a script could wait for. */
const ENTRY_TRANSITION_MS = 350;

export function useProductDescriptionScreen() {
  const navigation = useAppNavigation();
  const { detailProduct, selectedSku } = useRouteParams('ProductDescriptionScreen');
  const { isScreenReady } = useBaseScreen('ProductDescriptionScreen');
  const toast = useRef<AlertMessageHandle>(null);
  const [hasEntered, setHasEntered] = useState(false);
  useTimeout(() => setHasEntered(true), ENTRY_TRANSITION_MS);

  const [openBrand] = usePageTranslate({
    onSuccess: (target) => jump(navigation, target),
    onError: (_code, message) => message && toast.current?.showAlert({ imageType: 'Error', message }),
  });

  return {
    product: isScreenReady ? detailProduct : undefined,
    volume: selectedSku?.volume,
    hasEntered,
    openBrand,
    toast,
  };
}
