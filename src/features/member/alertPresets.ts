/*
 * Ready-made contents for the shared message dialog, which the caller owns and passes as a ref.
 * Each function fills in texts and buttons and leaves the reaction to callbacks; while the ref is
 * empty, nothing is shown and no callback runs.
 */
import type { RefObject } from 'react';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { translate } from '@/i18n/translator';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { Images } from '@/theme/Images';

type DialogRef = RefObject<MessageDialogHandle | null>;

export function showAlertEmailDuplicate(dialog: DialogRef, onLogin: () => void, onChangeEmail: () => void) {
  dialog.current?.showAlert({
    image: Images.emailAlert,
    message: translate('error.email_already_exist'),
    positiveButton: { name: 'Masuk', onClick: onLogin },
    negativeButton: { name: 'Ubah Email', onClick: onChangeEmail },
  });
}

export function showAlertEmailSend(dialog: DialogRef, email: string, onOk: () => void) {
  dialog.current?.showAlert({
    image: Images.emailSend,
    title: translate('email_sended'),
    leftMessage: translate('forgot_password.sent_success'),
    boldMessage: email,
    positiveButton: { name: translate('ok'), onClick: onOk },
  });
}

export function showAlertTokenExpired(
  dialog: DialogRef,
  navigation: Pick<AppNavigation, 'navigate'>,
  onLogin?: () => void,
) {
  // `onLogin` runs before the navigation, so a caller can clear its own state while the old
  // screens are still there. The home is visited first so that the login opens from there.
  const onClick = () => {
    onLogin?.();
    navigation.navigate('BERANDA');
    navigation.navigate('LoginScreen');
  };
  dialog.current?.showAlert({
    message: translate('jwt_expired'),
    positiveButton: { name: 'Login', onClick },
  });
}
