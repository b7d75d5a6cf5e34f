import { useOperation } from '@/core/view-model/useOperation';
import type { ResultListener } from '@/features/member/ResultListener';
import {
  ConfirmDeleteAuthenticatedMemberDocument,
  DeleteAuthenticatedMemberDocument,
  ValidateDeleteAuthenticatedMemberDocument,
} from '@/graphql/generated/operations';
import { translate } from '@/i18n/translator';

/** The shop can refuse without an error, by answering `success: false`. */
function report(outcome: { success: boolean } | undefined, listener: ResultListener<void>) {
  if (outcome?.success) listener.onSuccess?.();
  else listener.onError?.('', translate('delete_user.refused'));
}

/** Has the deletion link mailed, and reports the address that it went to. */
export function useDeleteAccountRequest(listener: ResultListener) {
  const [send, { loading }] = useOperation(DeleteAuthenticatedMemberDocument, {
    ignoreWhileLoading: true,
    onSuccess: (answer) => listener.onSuccess?.(answer.deleteAuthenticatedMember?.email ?? ''),
    onError: listener.onError,
  });
  return [() => void send(), { isLoadingDeleteAccountRequest: loading }] as const;
}

/** Counts as loading from the first draw, so that nothing can be confirmed ahead of the check. */
export function useDeleteAccountValidate(listener: ResultListener<void>) {
  const [send, { called, loading }] = useOperation(ValidateDeleteAuthenticatedMemberDocument, {
    onSuccess: (answer) => report(answer.validateDeleteAuthenticatedMember, listener),
    onError: listener.onError,
  });
  const deleteAccountValidate = (requestBody: { code: string }) => void send({ requestBody });
  return [deleteAccountValidate, { isLoadingDeleteAccountValidate: loading || !called }] as const;
}

/** The listener hears the outcome also when the screen has closed, since the account may be gone. */
export function useDeleteAccountConfirm(listener: ResultListener<void> & { onUnanswered: () => void }) {
  const [send, { loading }] = useOperation(ConfirmDeleteAuthenticatedMemberDocument, {
    ignoreWhileLoading: true,
  });

  async function deleteAccountConfirm(requestBody: { code: string }) {
    const { data, error } = (await send({ requestBody })) ?? {};
    const outcome = data?.confirmDeleteAuthenticatedMember;
    if (typeof outcome?.success === 'boolean') report(outcome, listener);
    else if (data || error?.isUnanswered) listener.onUnanswered();
    else if (error?.message !== undefined) listener.onError?.('', error.message);
  }

  return [deleteAccountConfirm, { isLoadingDeleteAccountConfirm: loading }] as const;
}
