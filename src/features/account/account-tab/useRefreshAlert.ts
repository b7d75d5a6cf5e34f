import { useRef } from 'react';
import type { AlertDialogHandle } from '@/components/dialogs/AlertDialog';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { CognitoSignInSelectors } from '@/core/session/cognitoSignIn';
import { useAppSelector } from '@/core/store/hooks';

/** Tells of a pull to refresh that failed. Any other load follows what the customer has been told of. */
export function useRefreshAlert(isRefreshing: boolean) {
  const alertRef = useRef<AlertDialogHandle>(null);
  const { isFetching, isFailure, error } = useAppSelector((state) => state.profile);
  const isSessionGone = useAppSelector(CognitoSignInSelectors.isSessionGone);

  useFlagFell(isFetching, () => {
    if (isRefreshing && !isSessionGone && isFailure) alertRef.current?.showAlert(error?.message, 'error');
  });

  return alertRef;
}
