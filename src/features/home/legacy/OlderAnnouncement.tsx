/*
 * Shows announcements as a carousel with a row of dots below it. The two are tied by
 * `activeIndex`: the carousel sets it when it snaps to an item, and the dots read it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageDots } from '@/components/carousel/PageDots';
import { HtmlText } from '@/components/text/HtmlText';
import type { Announcement } from '@/state/home/announcement';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { AnnouncementCarousel } from '../sections/Announcement2';

interface Props {
  data: readonly Announcement[];
  onPressLink(url: string): void;
}

export function OlderAnnouncement({ data, onPressLink }: Props) {
  const [activeIndex, setActiveIndex] = useState(0);
  // Text that does not begin with a tag is wrapped in a paragraph before it is drawn as HTML:
  // `Promo` becomes `<p>Promo</p>`, while `<b>Promo</b>` is passed on unchanged.
  return (
    <View>
      <AnnouncementCarousel
        data={data}
        onSnapToItem={setActiveIndex}
        renderText={({ markup }) => (
          <HtmlText
            html={markup.startsWith('<') ? markup : `<p>${markup}</p>`}
            font="base12Regular"
            color={Colors.gray70}
            lineHeight={18}
            onPressLink={onPressLink}
          />
        )}
      />
      <PageDots
        count={data.length}
        activeIndex={activeIndex}
        gap={theme.space.xxs}
        color={Colors.gray20}
        activeColor={Colors.blue50}
        style={styles.dots}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  dots: { alignSelf: 'flex-start', marginTop: theme.space.small, marginLeft: theme.space.large },
});
