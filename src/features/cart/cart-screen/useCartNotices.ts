import { useRef } from 'react';
import type { AlertDialogHandle } from '@/components/dialogs/AlertDialog';
import type { AlertMessageHandle, AlertMessageOptions } from '@/components/dialogs/AlertMessage';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';

export function useCartNotices() {
  const dialog = useRef<MessageDialogHandle>(null);
  const alert = useRef<AlertDialogHandle>(null);
  const toast = useRef<AlertMessageHandle>(null);
  return {
    dialog,
    alert,
    toast,
    onError: (_code: string, message: string) => dialog.current?.showAlert({ message }),
    showSuccess: (message: string, label?: AlertMessageOptions['label']) =>
      toast.current?.showAlert({ imageType: 'Success', message, label }),
  };
}

export type CartNotices = ReturnType<typeof useCartNotices>;
