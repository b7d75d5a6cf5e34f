/*
 * Lays a dot and an AppText side by side, filling in a default font and line height where the
 * caller gives none. The remaining props go to the text, but `style` is fixed here.
 */
import { StyleSheet, View } from 'react-native';
import { AppText, type AppTextProps } from '@/components/text/AppText';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

const DOT = 4;

/** A text behind a small dot. */
export function Bullet({ font = 'base12Regular', lineHeight = 18, ...textProps }: AppTextProps) {
  // The top margin centres the dot on the first line of text: with lineHeight 18 it is (18 - 4) /
  // 2 = 7, with 21 it is 8.5.
  return (
    <View style={styles.line}>
      <View style={[styles.dot, { marginTop: (lineHeight - DOT) / 2 }]} />
      <AppText {...textProps} font={font} lineHeight={lineHeight} style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: theme.space.small },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: Colors.black },
  text: { flexShrink: 1 },
});
