/*
 * Draws the grey outline of a product card to show while products load. Its blocks follow the
 * order of a card: picture, two lines of text, two variant chips, a price line, stock chips and a
 * button.
 */
import { StyleSheet, View } from 'react-native';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

export function ProductItemShimmerView() {
  return (
    <ShimmerPlaceholder style={styles.card}>
      <ShimmerView radius={0} style={styles.picture} />
      <View style={styles.info}>
        <ShimmerView width={150} />
        <ShimmerView width={100} />
        <View style={[styles.row, styles.variants]}>
          <ShimmerView width={50} height={25} />
          <ShimmerView width={100} height={25} style={styles.shrinking} />
        </View>
        <ShimmerView width={100} />
        <View style={styles.row}>
          <ShimmerView width={80} />
          <ShimmerView width={30} />
        </View>
        <ShimmerView height={36} style={styles.button} />
      </View>
    </ShimmerPlaceholder>
  );
}

/**
 * The card's height is fixed and the picture takes what the other blocks leave, so an added row
 * makes the picture smaller, not the card taller. `variants` follows `row` in the style list, so
 * its wider gap wins.
 */
const styles = StyleSheet.create({
  card: { width: '100%', height: 400, borderRadius: 10, overflow: 'hidden', backgroundColor: Colors.white },
  picture: { flex: 1 },
  info: { gap: theme.space.xxxs, padding: theme.space.small },
  row: { flexDirection: 'row', gap: theme.space.xxs },
  variants: { gap: theme.space.small, marginTop: theme.space.xxs, marginBottom: theme.space.xs },
  shrinking: { flexShrink: 1 },
  button: { marginTop: theme.space.small },
});
