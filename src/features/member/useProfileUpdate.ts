import { useOnMount } from '@/components/hooks/useOnMount';
import { useOperation } from '@/core/view-model/useOperation';
import {
  ConfirmEmailUpdateCurrentAuthenticatedMemberDocument,
  SubscribeNewsletterDocument,
  UpdateEmailCurrentAuthenticatedMemberDocument,
  UpdateNameCurrentAuthenticatedMemberDocument,
  UpdatePhoneCurrentAuthenticatedMemberDocument,
} from '@/graphql/generated/operations';
import { type TranslationKey, translate } from '@/i18n/translator';
import { phoneWrite, profileWrite } from './profileWrite';
import type { ResultListener } from './ResultListener';

const reporting = (listener: ResultListener, message: TranslationKey) => ({
  onSuccess: () => listener.onSuccess?.(translate(message)),
  onError: listener.onError,
});

export function useProfileUpdateName(listener: ResultListener) {
  const [updateName, { loading }] = useOperation(UpdateNameCurrentAuthenticatedMemberDocument, {
    ...profileWrite(
      ({ updateNameCurrentAuthenticatedMember: member }) => member && { full_name: member.name },
    ),
    ...reporting(listener, 'edit_profile.name_update_success'),
  });
  return [updateName, { isLoadingUpdateName: loading }] as const;
}

export function useProfileUpdatePhone(listener: ResultListener) {
  const [updatePhone, { loading }] = useOperation(UpdatePhoneCurrentAuthenticatedMemberDocument, {
    ...phoneWrite,
    ...reporting(listener, 'edit_profile.phone_update_success'),
  });
  return [updatePhone, { isLoadingUpdatePhone: loading }] as const;
}

/** Only has a link mailed to the new address; the profile changes when that link is used. */
export function useProfileUpdateEmail(listener: ResultListener) {
  const [updateEmail, { loading }] = useOperation(UpdateEmailCurrentAuthenticatedMemberDocument, {
    // The answer is the member with the new address, which is not confirmed yet.
    fetchPolicy: 'no-cache',
    onSuccess: ({ updateEmailCurrentAuthenticatedMember: member }) =>
      listener.onSuccess?.(translate('edit_profile.email_update_send', { email: member?.email })),
    onError: listener.onError,
  });
  return [updateEmail, { isLoadingUpdateEmail: loading }] as const;
}

/** Sends the code of the mailed link, if there is one, when the screen opens. */
export function useProfileConfirmUpdateEmail(code: string | undefined, listener: ResultListener) {
  const [confirm, { loading }] = useOperation(ConfirmEmailUpdateCurrentAuthenticatedMemberDocument, {
    ...profileWrite(
      ({ confirmEmailUpdateCurrentAuthenticatedMember: member }) => member && { email: member.email },
    ),
    ...reporting(listener, 'edit_profile.email_update_success'),
    onUnanswered: () => listener.onError?.('', translate('edit_profile.email_update_unknown')),
  });
  useOnMount(() => {
    if (code) void confirm({ code });
  });
  return { isLoadingProfileConfirmUpdateEmail: loading };
}

export function useSubscribeNewsletter(listener?: ResultListener) {
  const [subscribe, { loading }] = useOperation(SubscribeNewsletterDocument, {
    onSuccess: () => listener?.onSuccess?.('Sukses'),
    onError: listener?.onError,
  });
  return [subscribe, { isLoadingSubscribeNewsletter: loading }] as const;
}
