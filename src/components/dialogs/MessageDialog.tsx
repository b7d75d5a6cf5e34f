/*
 * Shows a dialog with an optional picture, title, paragraphs and up to two buttons, all taken from
 * one options object passed through the ref. That object is the only state: setting it opens the
 * dialog and clearing it closes the dialog. Another `showAlert` replaces the whole object, so
 * nothing carries over from the message before.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { SkyButtonLight } from '@/components/buttons/SkyButtonLight';
import { Picture, type PictureSource } from '@/components/media/Picture';
import { Popup, ScreenPopup } from '@/components/overlays/Popup';
import { Announcement } from '@/components/text/Announcement';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { theme } from '@/theme/theme';

interface DialogButton {
  name: string;
  /**
   * May be left out for a button that only closes the dialog.
   */
  onClick?: () => void;
}

export interface MessageDialogOptions {
  image?: PictureSource;
  title?: string;
  /**
   * Null or an empty string leaves the paragraph out; no fallback text takes its place.
   */
  message?: string | null;
  /** A further paragraph of three runs: plain, bold, plain. */
  leftMessage?: string;
  /**
   * Nothing is inserted between the runs, so spaces must be part of the strings, as in "Pay ",
   * "today" and " please". One non-empty run is enough for the paragraph to appear.
   */
  boldMessage?: string;
  rightMessage?: string;
  positiveButton?: DialogButton;
  negativeButton?: DialogButton;
}

export interface MessageDialogHandle {
  showAlert(options: MessageDialogOptions): void;
}

/**
 * Used only when the options name no button at all, so that the dialog can be closed. A
 * `negativeButton` on its own stays the only button.
 */
const DISMISS: DialogButton = { name: 'Ok' };

interface Props {
  ref: Ref<MessageDialogHandle>;
  /**
   * Otherwise a message waits until the customer is back on the screen that it is for. That is too late for the
   * outcome of an order or a payment, which they may be about to repeat.
   */
  isForEveryScreen?: boolean;
}

export function MessageDialog({ ref, isForEveryScreen }: Props) {
  // The setter itself is handed out as `showAlert`. React keeps it the same across renders, which
  // is why the handle below needs no dependencies.
  const [options, setOptions] = useState<MessageDialogOptions>();
  useImperativeHandle(ref, () => ({ showAlert: setOptions }), []);
  if (!options) return null;
  const Frame = isForEveryScreen ? Popup : ScreenPopup;

  const { image, title, message, leftMessage, boldMessage, rightMessage, negativeButton } = options;
  const positiveButton = options.positiveButton ?? (negativeButton ? undefined : DISMISS);
  const buttonProps = ({ name, onClick }: DialogButton) => ({
    children: name,
    style: styles.button,
    styleText: Fonts.style.base14PoppinsRegular,
    // Closing comes before the callback, so an `onClick` that opens the next message through
    // `showAlert` keeps it. In the opposite order the new message would be cleared at once.
    onPress() {
      setOptions(undefined);
      onClick?.();
    },
  });

  return (
    <Frame>
      <View testID="messageDialog" role="alert" style={styles.card}>
        {image ? <Picture source={image} width={68} height={65} style={styles.picture} /> : null}
        <Announcement>
          {title ? (
            <AppText font="base16PoppinsMedium" align="center">
              {title}
            </AppText>
          ) : null}
          {message ? <AppText style={styles.paragraph}>{message}</AppText> : null}
          {leftMessage || boldMessage || rightMessage ? (
            <AppText style={styles.paragraph}>
              {leftMessage}
              <Span face="OpenSansBold">{boldMessage}</Span>
              {rightMessage}
            </AppText>
          ) : null}
        </Announcement>
        <View style={styles.buttons}>
          {negativeButton && <SkyButtonLight testID="btnNegative" {...buttonProps(negativeButton)} />}
          {positiveButton && <SkyButton testID="btnPositive" {...buttonProps(positiveButton)} />}
        </View>
      </View>
    </Frame>
  );
}

/**
 * With `flex: 1` two buttons share the row equally and a single one fills it. The height of 42
 * replaces the default of both button components, so the pair stays level.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    marginHorizontal: theme.space.large,
    padding: theme.space.xxl,
    borderRadius: theme.radius.xl,
    backgroundColor: Colors.white,
  },
  picture: { alignSelf: 'center', marginBottom: 14 },
  paragraph: { marginTop: theme.space.xxs, lineHeight: 22, textAlign: 'center', color: Colors.black500 },
  buttons: { flexDirection: 'row', gap: theme.space.large, marginTop: theme.space.large },
  button: { flex: 1, height: 42 },
});
