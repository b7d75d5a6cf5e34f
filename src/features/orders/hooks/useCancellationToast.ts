import type { RefObject } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { translate } from '@/i18n/translator';

/** The `onSuccessDelete` with which a screen opens an order's page. */
export const useCancellationToast =
  (toast: RefObject<AlertMessageHandle | null>) =>
  (isCancelled: boolean): void => {
    if (!isCancelled) return;
    toast.current?.showAlert({ message: translate('history.success_canceled'), imageType: 'Success' });
  };
