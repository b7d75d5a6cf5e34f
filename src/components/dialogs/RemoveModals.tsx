/*
 * Asks for confirmation with a cancel and a delete button, and keeps no state of its own. Pressing
 * either only calls the owner, which must set `visible` to false in both handlers, or the popup
 * stays.
 */
import { StyleSheet } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { SkyButtonLight } from '@/components/buttons/SkyButtonLight';
import { StackView } from '@/components/layout/StackView';
import { Picture } from '@/components/media/Picture';
import { ScreenPopup } from '@/components/overlays/Popup';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

interface Props {
  text: string;
  visible: boolean;
  /** Cancels. */
  onPress: () => void;
  /** Confirms. */
  onPressAction: () => void;
}

/** Asks before a deletion. Its owner hides it. */
export function RemoveModals({ text, visible, onPress, onPressAction }: Props) {
  if (!visible) return null;
  // The full-size `Touchable` comes before the card and so lies beneath it: a tap beside the card
  // cancels. It is not exposed to screen readers, which have the labelled cancel button for the
  // same action.
  return (
    <ScreenPopup>
      <Touchable accessible={false} onPress={onPress} style={StyleSheet.absoluteFill} />
      <StackView testID="removeModal" spacing={theme.space.xl} align="center" style={styles.card}>
        <Picture source={Images.remove} size={40} />
        <AppText role="alert" align="center">
          {text}
        </AppText>
        <StackView direction="row" spacing={theme.space.large}>
          <SkyButtonLight style={styles.button} onPress={onPress}>
            {translate('batal')}
          </SkyButtonLight>
          <SkyButton style={styles.button} onPress={onPressAction}>
            {translate('hapus')}
          </SkyButton>
        </StackView>
      </StackView>
    </ScreenPopup>
  );
}

/**
 * Both buttons take the same `button` style, which replaces their differing default heights and
 * keeps them the same size.
 */
const styles = StyleSheet.create({
  card: {
    width: 320,
    padding: theme.space.xxl,
    borderRadius: theme.radius.xl,
    backgroundColor: Colors.white,
  },
  button: { width: 100, height: 40 },
});
