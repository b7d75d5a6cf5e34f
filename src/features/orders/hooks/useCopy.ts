import type { RefObject } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import type { CopyHandler } from '@/features/orders/Order';
import { translate } from '@/i18n/translator';
import { clipboard } from '@/platform/clipboard';

/** Puts a text on the clipboard and says so in the screen's toast. */
export function useCopy(toast: RefObject<AlertMessageHandle | null>): CopyHandler {
  return async (text, label) => {
    const isCopied = await clipboard.copy(text);
    const message = isCopied ? translate('copy_success', { label }) : translate('error.undefined');
    toast.current?.showAlert({ message });
  };
}
