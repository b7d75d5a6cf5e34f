import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/carousel/Carousel';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import type { HomeAnnouncement } from '../homeData';
import { SECTION_GAP, SECTION_INSET } from './sectionStyles';

interface CarouselProps<Item> {
  data: readonly Item[];
  renderText(item: Item): ReactNode;
  onSnapToItem?(index: number): void;
}

export function AnnouncementCarousel<Item>({ data, renderText, onSnapToItem }: CarouselProps<Item>) {
  return (
    <Carousel
      testID="carouselAnnouncement"
      data={data}
      loop
      autoplay
      autoplayDelay={1500}
      autoplayInterval={7000}
      onSnapToItem={onSnapToItem}
      style={styles.carousel}
      renderItem={({ item }) => (
        <View testID="viewAnnouncementItem" style={styles.slide}>
          <Picture source={Images.info2} size={24} />
          <View style={styles.text}>{renderText(item)}</View>
        </View>
      )}
    />
  );
}

interface Props {
  data: readonly HomeAnnouncement[];
  onPressLink(announcement: HomeAnnouncement): void;
}

export const Announcement2 = memo(function Announcement2({ data, onPressLink }: Props) {
  return (
    <AnnouncementCarousel
      data={data}
      renderText={(item) => (
        <AppText font="base12Regular" color={theme.colors.neutral[700]} lineHeight={16.3}>
          {item.message}
          {item.link ? (
            <Span
              role="link"
              face="OpenSansBold"
              color={theme.colors.blue[500]}
              onPress={() => onPressLink(item)}
            >
              {' Klik di Sini'}
            </Span>
          ) : null}
        </AppText>
      )}
    />
  );
});

const styles = StyleSheet.create({
  carousel: { marginTop: SECTION_GAP },
  slide: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.small,
    marginHorizontal: SECTION_INSET,
    paddingHorizontal: theme.space.medium,
    paddingVertical: theme.space.small,
    borderWidth: theme.borderWidths.small,
    borderRadius: 5,
    borderColor: Colors.blue200,
    backgroundColor: Colors.blue50v2,
  },
  text: { flex: 1 },
});
