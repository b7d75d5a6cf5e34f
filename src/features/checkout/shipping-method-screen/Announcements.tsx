/*
 * Shows announcement texts as a looping carousel that moves on by itself, with dots below for the
 * position. The carousel reports each slide it settles on, and that index is the one state kept
 * here.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Carousel } from '@/components/carousel/Carousel';
import { PageDots } from '@/components/carousel/PageDots';
import { InfoType, InfoView } from '@/components/feedback/InfoView';
import { StackView } from '@/components/layout/StackView';
import { theme } from '@/theme/theme';

export function Announcements({ texts }: { texts: readonly string[] }) {
  // Starts at 0 to match the first slide. Only onSnapToItem changes it, so the dots follow swipes
  // and autoplay alike.
  const [shownIndex, setShownIndex] = useState(0);
  return (
    <StackView>
      <Carousel
        testID="carouselAnnouncement"
        data={texts}
        loop
        autoplay
        autoplayDelay={1500}
        autoplayInterval={7000}
        onSnapToItem={setShownIndex}
        renderItem={({ item }) => (
          <InfoView
            testID={`viewInfo${item}`}
            type={InfoType.INFO}
            showInfoIcon
            data={[{ message: item }]}
            style={styles.slide}
          />
        )}
      />
      <PageDots count={texts.length} activeIndex={shownIndex} style={styles.dots} />
    </StackView>
  );
}

const styles = StyleSheet.create({
  slide: { marginHorizontal: theme.space.large },
  dots: { justifyContent: 'flex-start', marginHorizontal: theme.space.large },
});
