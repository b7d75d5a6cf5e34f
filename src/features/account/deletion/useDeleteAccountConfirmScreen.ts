import { useState } from 'react';
import { useMessageDialog } from '@/components/hooks/useMessageDialog';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import { useDeleteServerData } from '@/features/account/useDeleteServerData';
import { useDeleteLocalData } from '@/features/member/useDeleteLocalData';
import { useLogout } from '@/features/member/useLogout';
import { translate } from '@/i18n/translator';
import type { RouteParams } from '@/navigation/routes';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useHoldRoute } from '@/navigation/useHoldRoute';
import { useDeleteAccountConfirm, useDeleteAccountValidate } from './deletionHooks';

export function useDeleteAccountConfirmScreen() {
  const navigation = useAppNavigation();
  const { code = '' } = useRouteParams('DeleteAccountConfirmScreen');
  const [dialogRef, showError] = useMessageDialog();
  const [linkError, setLinkError] = useState<string>();
  // The logout waits for the push token, and must not look like a second chance meanwhile.
  const [isDeleted, setIsDeleted] = useState(false);

  const [validate, { isLoadingDeleteAccountValidate }] = useDeleteAccountValidate({
    onSuccess: () => setLinkError(undefined),
    onError: (_code, message) => setLinkError(message),
  });
  useOnMount(() => validate({ code }));
  useOnReturn(linkError ? () => validate({ code }) : undefined);

  // From the last step to the first: each starts when the one below it has succeeded.
  const deleteLocalData = useDeleteLocalData();
  const logout = useLogout(() => {
    deleteLocalData();
    goHome({ deleteAccountSuccess: true });
  });
  const logoutInDoubt = useLogout(() => {
    deleteLocalData();
    const positiveButton = { name: translate('ok'), onClick: () => goHome() };
    dialogRef.current?.showAlert({ message: translate('delete_user.unknown'), positiveButton });
  });
  const [confirm, { isLoadingDeleteAccountConfirm }] = useDeleteAccountConfirm({
    onSuccess() {
      setIsDeleted(true);
      logout();
    },
    onUnanswered() {
      setIsDeleted(true);
      logoutInDoubt();
    },
    onError: showError,
  });
  const [deleteServerData, { isLoadingDeleteServerData }] = useDeleteServerData({
    onSuccess: () => confirm({ code }),
    onError: showError,
  });

  const isDeleting = isLoadingDeleteServerData || isLoadingDeleteAccountConfirm || isDeleted;
  const { hold, release } = useHoldRoute(isDeleting);

  function goHome(result?: RouteParams['BERANDA']) {
    release();
    navigation.navigate('BERANDA', result);
  }

  return {
    isValidating: isLoadingDeleteAccountValidate,
    linkError,
    isDeleting,
    deleteAccount() {
      hold();
      deleteServerData();
    },
    // Without letting go: a tap made just after "yes" is delivered when the deletion runs already.
    cancel: () => navigation.navigate('BERANDA', { deleteAccountCancel: true }),
    goHome: () => goHome(),
    dialogRef,
  };
}
