/*
 * Shows the promotion's picture with a cross above it, over a backdrop that closes the pop-up when
 * touched. It keeps no state: the parent decides on visibility and handles both presses.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { Popup } from '@/components/overlays/Popup';
import { Touchable } from '@/components/touchables/Touchable';
import { Colors } from '@/theme/Colors';
import { ImageSizes } from '@/theme/ImageSizes';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

interface Props {
  visible: boolean;
  onPress(): void;
  onPressClose(): void;
}

/**
 * The backdrop comes first among the siblings, so the content drawn after it lies on top and gets
 * its touches first.
 */
export function PopUpHutTorvak({ visible, onPress, onPressClose }: Props) {
  if (!visible) return null;
  return (
    <Popup testID="viewPopUpHutTorvak" backdropColor={Colors.transparent50}>
      <Touchable
        accessible={false}
        onPress={onPressClose}
        style={[StyleSheet.absoluteFill, styles.backdrop]}
      />
      <View style={styles.content}>
        <Touchable
          accessibilityLabel="Tutup"
          hitSlop={theme.space.small}
          onPress={onPressClose}
          style={styles.close}
        >
          <Picture source={Images.cross} size={20} />
        </Touchable>
        <Touchable accessibilityLabel="Promo HUT Torvak" activeOpacity={0.9} onPress={onPress}>
          <Picture source={Images.popUpHutTorvak} style={ImageSizes.popUpHutTorvak} />
        </Touchable>
      </View>
    </Popup>
  );
}

/**
 * With box-none the content box takes no touches itself, so one beside the cross falls through to
 * the backdrop, while the cross and the picture still get theirs.
 */
const styles = StyleSheet.create({
  backdrop: { outlineStyle: 'solid', outlineWidth: 0 },
  content: { alignItems: 'flex-end', gap: theme.space.xxxs, pointerEvents: 'box-none' },
  close: { padding: theme.space.xxxs, borderRadius: 12, backgroundColor: Colors.black40 },
});
