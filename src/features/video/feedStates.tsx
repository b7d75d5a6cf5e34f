/*
 * Draws what stands in for the video pages when there is none to show: a shimmering outline of a
 * page, and a notice for a feed that came back empty.
 */
import { StyleSheet, View } from 'react-native';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { StackView } from '@/components/layout/StackView';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

/**
 * Takes the size of its parent through `flex: 1` and packs the bars at the bottom, so it needs no
 * height and can be shown before the feed's area has been measured.
 */
export function FeedPlaceholder() {
  return (
    <ShimmerPlaceholder testID="viewVideoPlaceholder" style={styles.placeholder}>
      <ShimmerView width={250} />
      <StackView spacing={theme.space.xxxs}>
        <ShimmerView width={220} height={12} />
        <ShimmerView width={200} height={12} />
        <ShimmerView width={220} height={12} />
        <ShimmerView width={150} height={12} />
      </StackView>
      <ShimmerView height={8} />
      <StackView direction="row" justify="space-between">
        <ShimmerView width={100} />
        <ShimmerView width={18} />
      </StackView>
    </ShimmerPlaceholder>
  );
}

/**
 * The caller passes the height of one page, so the picture and the text stand in the middle of it.
 * Without that the box would be no taller than its content.
 */
export function EmptyFeed({ height }: { height: number }) {
  return (
    <View style={[styles.empty, { height }]}>
      <Picture source={Images.emptyData} size={180} />
      <AppText font="base16PoppinsSemiBold">Video tidak ditemukan</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  placeholder: {
    flex: 1,
    justifyContent: 'flex-end',
    gap: theme.space.small,
    padding: theme.space.large,
    backgroundColor: theme.colors.neutral[200],
  },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.large,
    backgroundColor: theme.colors.white,
  },
});
