/*
 * Draws two round radio marks that share one ring and differ in dot size and colour rules. Neither
 * holds state; the parent says which one is selected.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/theme/Colors';

interface RadioButtonProps {
  isActived?: boolean;
  disabled?: boolean;
  color?: string;
  marginTop?: number;
}

/** A round mark; the caller wraps it in its own touch area. */
export function RadioButton({
  isActived,
  disabled,
  color = Colors.orange40,
  marginTop = 0,
}: RadioButtonProps) {
  // Being disabled outranks `color`, and the one ink paints both ring and dot.
  const ink = disabled ? Colors.gray30 : color;
  return (
    <View style={[styles.ring, { borderColor: ink, marginTop }]}>
      {isActived && <View style={[styles.dot, { backgroundColor: ink }]} />}
    </View>
  );
}

interface RadioButtonBlueProps {
  isActived?: boolean;
  inactiveColor?: string;
}

/**
 * `inactiveColor` affects the unselected ring alone; once selected, ring and dot are blue.
 */
export function RadioButtonBlue({ isActived, inactiveColor = Colors.blue500 }: RadioButtonBlueProps) {
  return (
    <View style={[styles.ring, { borderColor: isActived ? Colors.blue500 : inactiveColor }]}>
      {isActived && <View style={styles.blueDot} />}
    </View>
  );
}

/**
 * The 2-wide border leaves 14 of the ring's 18 inside, so the centred dot has 4 around it at 6
 * wide, and 3 at 8 wide.
 */
const styles = StyleSheet.create({
  ring: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 6, height: 6, borderRadius: 3 },
  blueDot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.blue500 },
});
