/*
 * Builds the account tab's two confirmation modals on one shared Question, which supplies the
 * popup, backdrop, card and pair of buttons. The exported modals add their content and hand their
 * own action over as onConfirm, passing the remaining modal props straight through. None of them
 * keeps state: the parent opens and closes them through visible, and a press on confirm closes
 * nothing by itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { SkyButtonLight } from '@/components/buttons/SkyButtonLight';
import { Picture } from '@/components/media/Picture';
import { ScreenPopup } from '@/components/overlays/Popup';
import { Announcement } from '@/components/text/Announcement';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { Touchable } from '@/components/touchables/Touchable';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

interface ModalProps {
  visible: boolean;
  /** What was confirmed is under way, and the modal stays until it is done. */
  isBusy?: boolean;
  /** A tap on the backdrop or on the outlined button. */
  onPressModal: () => void;
}

interface QuestionProps extends ModalProps {
  cancelLabel: string;
  confirmLabel: string;
  onConfirm: () => void;
  children: ReactNode;
}

function Question({
  visible,
  isBusy,
  onPressModal,
  cancelLabel,
  confirmLabel,
  onConfirm,
  children,
}: QuestionProps) {
  // Hidden means unmounted, so each opening mounts the popup and its content afresh.
  if (!visible) return null;
  // The backdrop and the cancel button share this handler. While busy it is undefined, so neither
  // can dismiss an action that is already running, and the confirm button shows its loading state
  // meanwhile.
  const close = isBusy ? undefined : onPressModal;
  return (
    <ScreenPopup>
      <Touchable accessible={false} style={[StyleSheet.absoluteFill, styles.backdrop]} onPress={close} />
      <View role="alert" style={styles.card}>
        <Announcement>{children}</Announcement>
        <View style={styles.buttons}>
          <SkyButtonLight style={styles.button} onPress={close}>
            {cancelLabel}
          </SkyButtonLight>
          <SkyButton loading={isBusy} style={styles.button} onPress={onConfirm}>
            {confirmLabel}
          </SkyButton>
        </View>
      </View>
    </ScreenPopup>
  );
}

/**
 * The rest props carry the visibility and the busy flag to Question, so isBusy reaches both the
 * cancel handling and the loading button without being named here.
 */
export function LogoutModal({ onPressLogout, ...modal }: ModalProps & { onPressLogout: () => void }) {
  return (
    <Question
      {...modal}
      cancelLabel={translate('batal')}
      confirmLabel={translate('logout.logout')}
      onConfirm={onPressLogout}
    >
      <Picture source={Images.logoutImage} size={100} />
      <AppText align="center" lineHeight={22}>
        {translate('logout.logout_confirm')}
      </AppText>
    </Question>
  );
}

type VerificationProps = ModalProps & { email: string; onPressResendEmail: () => void };

/**
 * The address stands between a left and a right translated part, so that it can be bold in the
 * middle of the sentence. Those parts must bring their own spaces, as JSX adds none around the
 * address.
 */
export function EmailVerificationModal({ email, onPressResendEmail, ...modal }: VerificationProps) {
  return (
    <Question
      {...modal}
      cancelLabel={translate('later')}
      confirmLabel={translate('verify')}
      onConfirm={onPressResendEmail}
    >
      <AppText font="base16PoppinsMedium" align="center">
        {translate('account_activation.email_verification_popup_title')}
      </AppText>
      <AppText color={Colors.black500} align="center" lineHeight={22}>
        {translate('account_activation.email_verification_popup_content_left')}
        <Span face="OpenSansBold">{email}</Span>
        {translate('account_activation.email_verification_popup_content_right')}
      </AppText>
    </Question>
  );
}

const styles = StyleSheet.create({
  // It takes the focus when the modal opens, and must not show a ring for it.
  backdrop: { outlineStyle: 'solid', outlineWidth: 0 },
  card: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: theme.space.medium,
    margin: theme.space.large,
    padding: theme.space.xxl,
    borderRadius: theme.radius.xl,
    backgroundColor: Colors.white,
  },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: theme.space.large, marginTop: theme.space.xxs },
  button: { flex: 1, height: 42 },
});
