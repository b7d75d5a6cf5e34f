import { useState } from 'react';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useDeleteServerData } from '@/features/account/useDeleteServerData';
import { useMessageDialog } from '@/features/account/useMessageDialog';
import { useDeleteLocalData } from '@/features/member/useDeleteLocalData';
import { useLogout } from '@/features/member/useLogout';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useDeleteAccountConfirm, useDeleteAccountValidate } from './deletionHooks';

export function useDeleteAccountConfirmScreen() {
  const navigation = useAppNavigation();
  const { code = '' } = useRouteParams('DeleteAccountConfirmScreen');
  const [dialogRef, showError] = useMessageDialog();
  const [linkError, setLinkError] = useState<string>();
  // The logout waits for the push token, and must not look like a second chance meanwhile.
  const [isDeleted, setIsDeleted] = useState(false);

  const [validate, { isLoadingDeleteAccountValidate }] = useDeleteAccountValidate({
    onError: (_code, message) => setLinkError(message),
  });
  useOnMount(() => validate({ code }));

  // From the last step to the first: each starts when the one below it has succeeded.
  const deleteLocalData = useDeleteLocalData();
  const logout = useLogout(() => {
    deleteLocalData();
    navigation.navigate('BERANDA', { deleteAccountSuccess: true });
  });
  const [confirm, { isLoadingDeleteAccountConfirm }] = useDeleteAccountConfirm({
    onSuccess() {
      setIsDeleted(true);
      logout();
    },
    onError: showError,
  });
  const [deleteServerData, { isLoadingDeleteServerData }] = useDeleteServerData({
    onSuccess: () => confirm({ code }),
    onError: showError,
  });

  return {
    isValidating: isLoadingDeleteAccountValidate,
    linkError,
    isDeleting: isLoadingDeleteServerData || isLoadingDeleteAccountConfirm || isDeleted,
    deleteAccount: deleteServerData,
    cancel: () => navigation.navigate('BERANDA', { deleteAccountCancel: true }),
    goHome: () => navigation.navigate('BERANDA'),
    dialogRef,
  };
}
