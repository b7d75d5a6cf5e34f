import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { theme } from '@/theme/theme';

const BAR = 15;

export const ProductPlaceHolderView = memo(function ProductPlaceHolderView({
  style,
}: {
  style?: StyleProp<ViewStyle>;
}) {
  return (
    <ShimmerPlaceholder testID="viewProductPlaceholder" style={[styles.card, style]}>
      <ShimmerView height="auto" style={styles.picture} />
      <View style={styles.body}>
        <ShimmerView height={BAR} />
        <ShimmerView width={100} height={BAR} />
        <View style={styles.discount}>
          <ShimmerView width={25} height={BAR} />
          <ShimmerView width={60} height={BAR} />
        </View>
        <ShimmerView width={60} height={BAR} />
        <ShimmerView height={28} style={styles.button} />
      </View>
    </ShimmerPlaceholder>
  );
});

const styles = StyleSheet.create({
  card: { ...theme.shadows.small, flex: 1, borderRadius: theme.radius.medium },
  picture: { aspectRatio: 1 },
  body: { gap: theme.space.xxs, padding: theme.space.small },
  discount: { flexDirection: 'row', gap: theme.space.xs, marginTop: theme.space.xxxs },
  button: { marginTop: theme.space.xxxs },
});
