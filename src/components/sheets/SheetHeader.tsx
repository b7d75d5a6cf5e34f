/*
 * Draws the top row of a sheet: an optional icon, the title and a close button, with an optional
 * subtitle underneath. `reverseCloseIcon` switches between two layouts, and the close button is
 * built once and placed in whichever spot applies. Closing is left to `onPressClose`, which the
 * sheet supplies.
 */
import { StyleSheet, View } from 'react-native';
import { Picture, type PictureSource } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

export interface SheetHeaderProps {
  title?: string;
  titleColor?: string;
  subTitle?: string;
  icon?: PictureSource;
  /** Puts the close button at the start, and the text button `rigtValue` at the end. */
  reverseCloseIcon?: boolean;
  /**
   * Drawn along with `reverseCloseIcon`; in the usual layout the close button takes that place,
   * and this text, its colour and its handler go unused.
   */
  rigtValue?: string;
  rigthColor?: string;
  onPressRightButton?: () => void;
}

export function SheetHeader({
  title,
  titleColor,
  subTitle,
  icon,
  reverseCloseIcon,
  rigtValue,
  rigthColor,
  onPressRightButton,
  onPressClose,
}: SheetHeaderProps & { onPressClose: () => void }) {
  // The button measures 32 around a picture of 12, and `hitSlop` widens the touch area further.
  const closeButton = (
    <TouchableImageView
      testID="btnBtmSheetClose"
      accessibilityLabel="Tutup"
      source={Images.close}
      size={12}
      tint={Colors.black500}
      hitSlop={theme.space.small}
      onPress={onPressClose}
      style={[styles.close, reverseCloseIcon ? styles.closeAtStart : styles.closeAtEnd]}
    />
  );
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        {icon ? <Picture source={icon} size={18} /> : null}
        {reverseCloseIcon && closeButton}
        <AppText testID="txtBtmSheetTitle" font="base14PoppinsBold" color={titleColor} style={styles.title}>
          {title}
        </AppText>
        {reverseCloseIcon ? (
          <TouchableOsResponsive role="button" hitSlop={theme.space.medium} onPress={onPressRightButton}>
            <AppText font="base13PoppinsMedium" color={rigthColor}>
              {rigtValue}
            </AppText>
          </TouchableOsResponsive>
        ) : (
          closeButton
        )}
      </View>
      {subTitle ? (
        <AppText font="base12Regular" color={Colors.black500}>
          {subTitle}
        </AppText>
      ) : null}
    </View>
  );
}

/**
 * The title's `flex: 1` takes the width left over, which pushes the last item to the end of the
 * row. The negative margins move the close button into the header's side padding, so that its
 * small picture sits nearer the edge than its box would allow.
 */
const styles = StyleSheet.create({
  header: {
    paddingHorizontal: theme.space.large,
    paddingTop: theme.space.medium,
    paddingBottom: theme.space.small,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xxs },
  title: { flex: 1 },
  close: { width: 32, height: 32 },
  closeAtStart: { marginLeft: -theme.space.small },
  closeAtEnd: { marginRight: -theme.space.small },
});
