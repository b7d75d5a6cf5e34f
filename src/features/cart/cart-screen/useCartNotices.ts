import { useRef } from 'react';
import type { AlertDialogHandle } from '@/components/dialogs/AlertDialog';
import type { AlertMessageHandle, AlertMessageOptions } from '@/components/dialogs/AlertMessage';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';

export function useCartNotices() {
  const dialog = useRef<MessageDialogHandle>(null);
  const alert = useRef<AlertDialogHandle>(null);
  const toast = useRef<AlertMessageHandle>(null);
  const whenInFront = useWhenInFront();
  return {
    dialog,
    alert,
    toast,
    whenInFront,
    onError: (_code: string, message: string) => dialog.current?.showAlert({ message }),
    showSuccess: (message: string, label?: AlertMessageOptions['label']) =>
      whenInFront(() => toast.current?.showAlert({ imageType: 'Success', message, label })),
  };
}

export type CartNotices = ReturnType<typeof useCartNotices>;
