import { StyleSheet, View } from 'react-native';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { Picture } from '@/components/media/Picture';
import { Touchable } from '@/components/touchables/Touchable';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import type { SideBanner } from '../homeData';
import { bannerHeight } from './sectionStyles';

const HEIGHT = bannerHeight(128);

interface Props {
  data: readonly SideBanner[];
  onPress(banner: SideBanner): void;
}

export function HomeSmallBannerView({ data, onPress }: Props) {
  if (data.length === 0) return null;
  return (
    <View style={styles.row}>
      {data.map((banner) => (
        <Touchable
          key={banner.image}
          testID="viewSmallBannerItem"
          accessibilityLabel={banner.title}
          disabled={!banner.link}
          onPress={() => onPress(banner)}
          style={styles.tile}
        >
          <Picture source={banner.image} width="100%" height={HEIGHT} fit="cover" />
        </Touchable>
      ))}
    </View>
  );
}

export function HomeSmallBannerPlaceholderView() {
  return (
    <ShimmerPlaceholder isInteraction={false} style={styles.row}>
      <ShimmerView height={HEIGHT} style={styles.tile} />
      <ShimmerView height={HEIGHT} style={styles.tile} />
    </ShimmerPlaceholder>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: theme.space.small,
    marginTop: theme.space.medium,
    paddingHorizontal: theme.space.large,
  },
  tile: { flex: 1, maxWidth: Metrics.screenWidth / 2, overflow: 'hidden', borderRadius: theme.radius.medium },
});
