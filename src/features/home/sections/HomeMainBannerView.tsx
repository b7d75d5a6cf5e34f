import { memo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/carousel/Carousel';
import { PageDots } from '@/components/carousel/PageDots';
import type { SnapHandle } from '@/components/carousel/useSnapping';
import { useDebounce } from '@/components/hooks/useDebounce';
import { useFocus } from '@/components/hooks/useFocus';
import { Picture } from '@/components/media/Picture';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { FeatureFlags } from '@/config/FeatureFlags';
import { AnalyticsEvents } from '@/core/reporting/AnalyticsEvents';
import { Colors } from '@/theme/Colors';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

const SLIDE_MS = 5000;
const SLIDE_WIDTH = Metrics.screenWidth - 28;
const PICTURE_WIDTH = Metrics.screenWidth - 32;
const PICTURE_HEIGHT = (PICTURE_WIDTH * 500) / 1280;

interface Props<Slide> {
  data: readonly Slide[] | undefined;
  onPress(slide: Slide): void;
}

const dotTestID = () => 'viewIndicatorItem';

/** Shows its placeholder until there is a slide. */
export function HomeMainBannerView<Slide extends { image: string; title?: string; link?: string | null }>({
  data,
  onPress,
}: Props<Slide>) {
  const carousel = useRef<SnapHandle>(null);
  const [activeIndex, setActiveIndex] = useState(0);
  const rewindSoon = useDebounce(() => carousel.current?.snapToItem(0), SLIDE_MS);
  useFocus(undefined, rewindSoon.cancel);
  if (!data?.length) return <HomeMainBannerPlaceHolderView />;

  const settle = (index: number) => {
    setActiveIndex(index);
    if (index === data.length - 1) rewindSoon();
  };
  const dots = { count: data.length, activeIndex: Math.min(activeIndex, data.length - 1), dotTestID };

  return (
    <View style={styles.container}>
      <View>
        <Carousel
          ref={carousel}
          data={data}
          itemWidth={SLIDE_WIDTH}
          autoplay
          autoplayDelay={1000}
          autoplayInterval={SLIDE_MS}
          onSnapToItem={settle}
          renderItem={({ item }) => (
            <TouchableOsResponsive
              testID="viewBannerItem"
              accessibilityLabel={item.title}
              activeOpacity={0.9}
              style={styles.slide}
              onPress={() => {
                AnalyticsEvents.homebanner();
                onPress(item);
              }}
            >
              <Picture source={item.image} fit="fill" style={[styles.block, styles.picture]} />
            </TouchableOsResponsive>
          )}
        />
        {FeatureFlags.home_new && (
          <PageDots
            {...dots}
            activeWidth={24}
            color={Colors.white54}
            activeColor={Colors.white}
            style={styles.dots}
          />
        )}
      </View>
      {!FeatureFlags.announcement_n_email_verification && <PageDots {...dots} style={styles.olderDots} />}
    </View>
  );
}

const HomeMainBannerPlaceHolderView = memo(function HomeMainBannerPlaceHolderView() {
  return (
    <View testID="viewBannerPlaceholder" style={[styles.container, styles.placeholder]}>
      {['previous', 'current', 'next'].map((slide) => (
        <View key={slide} style={[styles.block, styles.picture]} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  container: { marginTop: Metrics.margin.small },
  slide: { alignItems: 'center' },
  block: { overflow: 'hidden', borderRadius: theme.radius.xl, backgroundColor: Colors.black50 },
  picture: { width: PICTURE_WIDTH, height: PICTURE_HEIGHT },
  dots: { position: 'absolute', left: 0, right: 0, bottom: theme.space.small, pointerEvents: 'none' },
  olderDots: { justifyContent: 'flex-start', marginTop: theme.space.small, marginLeft: theme.space.large },
  // The outer blocks run off the screen, as the neighbouring slides do.
  placeholder: { flexDirection: 'row', justifyContent: 'center', gap: theme.space.small, overflow: 'hidden' },
});
