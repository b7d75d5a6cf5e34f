/*
 * Draws a check box with three states that the parent controls; a press changes nothing here and
 * is just reported. `LOOKS` ties each status to its picture and its accessibility value, while the
 * colours come from the props or, when disabled, from `DISABLED`.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { Touchable } from '@/components/touchables/Touchable';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

/**
 * The keys make up `CheckBoxStatus`, so a status added here is accepted by the prop at once, with
 * its picture and aria value beside it.
 */
const LOOKS = {
  checked: { source: Images.checkBoxChecked, ariaChecked: true },
  indeterminate: { source: Images.checkBoxInderteminate, ariaChecked: 'mixed' },
  unchecked: { source: Images.checkBoxUnchecked, ariaChecked: false },
} as const;

const DISABLED = { tint: '#E0E0E0', fill: '#BDBDBD' };

export type CheckBoxStatus = keyof typeof LOOKS;

interface Props {
  status?: CheckBoxStatus;
  size?: number;
  color?: string;
  uncheckColor?: string;
  disabled?: boolean;
  onPress?: () => void;
  /**
   * Keeps a disabled box pressable, for instance to explain why it is locked; without it the touch
   * area is disabled too.
   */
  onDisabledPress?: () => void;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

export function CheckBox3({
  status = 'unchecked',
  size = 18,
  color = theme.colors.blue[500],
  uncheckColor = '#73777F',
  disabled = false,
  onPress,
  onDisabledPress,
  style,
  ...touchableProps
}: Props) {
  // The default size of 18 gives a side of 21.6, for the touch box and the picture alike.
  const side = size * 1.2;
  const { tint, fill } = disabled
    ? DISABLED
    : { tint: status === 'unchecked' ? uncheckColor : color, fill: theme.colors.white };
  return (
    <Touchable
      {...touchableProps}
      role="checkbox"
      aria-checked={LOOKS[status].ariaChecked}
      activeOpacity={1}
      hitSlop={theme.space.small}
      disabled={disabled && !onDisabledPress}
      onPress={disabled ? onDisabledPress : onPress}
      style={[style, { width: side, height: side, borderRadius: theme.radius.medium, backgroundColor: fill }]}
    >
      <Picture testID="imgCheck" source={LOOKS[status].source} size={side} tint={tint} />
    </Touchable>
  );
}
