/*
 * Turns two route parameters into a timed snackbar and a dialog. Each effect sets its parameter
 * back to false before it shows anything, because a flag left true would bring the message up
 * again.
 */
import { useEffect, useState } from 'react';
import { useMessageDialog } from '@/components/hooks/useMessageDialog';
import { useTimeout } from '@/components/hooks/useTimeout';
import { translate } from '@/i18n/translator';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';

const SNACKBAR_MS = 4000;

/** Shows, once each, the flags with which the activation screen comes back to this tab. */
export function useActivationResult() {
  const { setParams } = useAppNavigation<'AKUN'>();
  const { verify, alreadyVerify } = useRouteParams('AKUN');
  const [dialogRef] = useMessageDialog();
  const [isSnackbarShown, setIsSnackbarShown] = useState(false);
  useTimeout(() => setIsSnackbarShown(false), isSnackbarShown ? SNACKBAR_MS : null);

  useEffect(() => {
    // While the snackbar shows, a new verify stays set. The effect runs again once the snackbar is
    // gone, so the second result gets its own 4 seconds.
    if (!verify || isSnackbarShown) return;
    setParams({ verify: false });
    setIsSnackbarShown(true);
  }, [verify, isSnackbarShown, setParams]);

  useEffect(() => {
    if (!alreadyVerify) return;
    setParams({ alreadyVerify: false });
    dialogRef.current?.showAlert({ message: translate('account_already_active') });
  }, [alreadyVerify, setParams, dialogRef]);

  return { isSnackbarShown, dialogRef };
}
