import { useRef } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import type { AppError } from '@/core/errors/AppError';

export function useErrorToast() {
  const toast = useRef<AlertMessageHandle>(null);
  // An error without a message is a lost session, which has its own alert.
  const showError = (error: AppError | null) => {
    if (error?.message) toast.current?.showAlert({ message: error.message, imageType: 'Error' });
  };
  return { toast, showError };
}
