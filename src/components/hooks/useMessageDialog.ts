import { useRef } from 'react';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';

/** The reference for a screen's `MessageDialog`, and an `onError` listener that shows the message in it. */
export function useMessageDialog() {
  const dialogRef = useRef<MessageDialogHandle>(null);
  const showError = (_code: string, message: string) => dialogRef.current?.showAlert({ message });
  return [dialogRef, showError] as const;
}
