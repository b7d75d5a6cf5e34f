/*
 * Draws a tick box with a label, the whole row being the touch area. With `checked` the parent
 * owns the state and the box merely reports presses; without it the box keeps its own. Both modes
 * meet in `isChecked`, which picks the picture and the state told to screen readers.
 */
import { type ReactNode, useState } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Picture, type PictureSource } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';

interface Props {
  /** Without it the box holds its own state, and stays ticked after its first press. */
  checked?: boolean;
  /** With `checked`, receives the value from before the press. */
  onChange?: (value: boolean) => void;
  checkedImage?: PictureSource;
  uncheckedImage?: PictureSource;
  disableCheckedImage?: PictureSource;
  /**
   * When omitted, the text 'Label' is drawn; pass an empty string or null for a box without a
   * text.
   */
  label?: ReactNode;
  labelBefore?: boolean;
  labelLines?: number;
  labelStyle?: StyleProp<TextStyle>;
  checkboxStyle?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

export function CheckBox({
  checked,
  onChange,
  checkedImage = Images.checkBoxEnabled,
  uncheckedImage = Images.cb_disabled,
  disableCheckedImage,
  label = 'Label',
  labelBefore = false,
  labelLines = 1,
  labelStyle,
  checkboxStyle,
  containerStyle,
  ...pressableProps
}: Props) {
  const [wasPressed, setWasPressed] = useState(false);
  const isChecked = checked ?? wasPressed;
  // The alternative tick applies when the parent passes `checked` as true; a box ticked by its own
  // state keeps `checkedImage`.
  const tick = checked ? (disableCheckedImage ?? checkedImage) : checkedImage;

  const press = () => {
    // A parent holding false is told false and has to store the opposite itself. Without
    // `checked`, each press reports true.
    onChange?.(checked ?? true);
    if (checked === undefined) setWasPressed(true);
  };

  const box = (
    <Picture testID="imgCheck" source={isChecked ? tick : uncheckedImage} size={26} style={checkboxStyle} />
  );
  return (
    <Touchable
      {...pressableProps}
      role="checkbox"
      aria-checked={isChecked}
      onPress={press}
      activeOpacity={1}
      style={[styles.row, containerStyle]}
    >
      {!labelBefore && box}
      <AppText
        testID={label ? 'txtLabel' : undefined}
        font="base15Regular"
        color={Colors.black400}
        numberOfLines={labelLines}
        style={[styles.label, labelStyle]}
      >
        {label}
      </AppText>
      {labelBefore && box}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1, marginHorizontal: 10 },
});
