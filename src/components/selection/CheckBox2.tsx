/*
 * Draws a ring, and inside it a dot while `active`, both in the same colour and without any state
 * or press handling.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/theme/Colors';

interface Props {
  /**
   * Also serves as the corner radius: anything from half the side upwards gives a circle, so 20 by
   * 20 with radius 20 is round.
   */
  size?: number;
  active?: boolean;
  color?: string;
  activeColor?: string;
  testID?: string;
}

/** A round mark; the caller wraps it in its own touch area. */
export function CheckBox2({ size, active, color = Colors.blue500, activeColor = color, testID = '' }: Props) {
  const ink = active ? activeColor : color;
  return (
    <View
      testID={`checkBox2${testID}`}
      style={[styles.ring, { width: size, height: size, borderRadius: size ?? 2, borderColor: ink }]}
    >
      {active && <View testID={`checkbox2Active${testID}`} style={[styles.dot, { backgroundColor: ink }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { borderWidth: 2, padding: 2.5 },
  dot: { flex: 1, borderRadius: 15 },
});
