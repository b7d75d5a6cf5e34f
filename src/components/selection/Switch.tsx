/*
 * Draws an on/off switch whose position follows `value`. A press proposes the opposite value
 * through `onValueChange`, and the thumb moves once the parent passes that value back.
 */
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useAnimatedNumber } from '@/components/hooks/useAnimatedNumber';
import { Touchable } from '@/components/touchables/Touchable';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

interface Props {
  value: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  color?: string;
  accessibilityLabel: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * These three sizes determine the track: 22 + 18 + 2 * 2 makes it 44 wide, and 22 plus the padding
 * makes it 26 high. The thumb, shifted by `TRAVEL`, then ends exactly at the opposite rim, so
 * change the sizes here and not in the styles.
 */
const THUMB = 22;
const TRAVEL = 18;
const RIM = 2;

export function Switch({ value, onValueChange, color = Colors.blue500, style, ...touchableProps }: Props) {
  const translateX = useAnimatedNumber(value ? TRAVEL : 0);
  return (
    <Touchable
      {...touchableProps}
      role="switch"
      aria-checked={value}
      activeOpacity={1}
      hitSlop={theme.space.small}
      onPress={() => onValueChange?.(!value)}
      style={[
        styles.track,
        { backgroundColor: value ? color : Colors.black100 },
        touchableProps.disabled && styles.disabled,
        style,
      ]}
    >
      <Animated.View style={[styles.thumb, { transform: [{ translateX }] }]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  track: { width: THUMB + TRAVEL + 2 * RIM, padding: RIM, borderRadius: THUMB },
  thumb: { width: THUMB, height: THUMB, borderRadius: THUMB / 2, backgroundColor: Colors.white },
  disabled: { opacity: 0.5 },
});
