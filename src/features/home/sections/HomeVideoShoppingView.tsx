import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { NO_IMAGE } from '@/config/constants';
import { AnalyticsEvents } from '@/core/reporting/AnalyticsEvents';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import type { VideoThumbnail } from '../homeData';
import { MoreLink, SectionTitle } from './SectionTitle';
import { sectionStyles } from './sectionStyles';

const MAX_VIDEOS = 10;

interface Props {
  data: readonly VideoThumbnail[];
  /** The view-all link opens the feed too, at the first video. */
  onPress(videoId: string): void;
}

export const HomeVideoShoppingView = memo(function HomeVideoShoppingView({ data, onPress }: Props) {
  const open = (video: VideoThumbnail | undefined, report: () => void) => {
    if (!video?.id) return;
    report();
    onPress(video.id);
  };

  return (
    <View style={sectionStyles.itemContainer}>
      <SectionTitle icon={Images.videoShopping} title={translate('video_viral')}>
        <MoreLink
          testID="btnVideoMore"
          onPress={() => open(data[0], AnalyticsEvents.productVideoViralMore)}
        />
      </SectionTitle>
      <ScrollArea horizontal contentContainerStyle={sectionStyles.strip}>
        {data.slice(0, MAX_VIDEOS).map((video, position) => (
          <Touchable
            key={video.id || position}
            testID="btnVideoItem"
            role="button"
            onPress={() => open(video, AnalyticsEvents.productVideoViral)}
            style={styles.tile}
          >
            <Picture source={video.thumbnailUrl || NO_IMAGE.medium} width="100%" height="100%" fit="cover" />
            <View style={[StyleSheet.absoluteFill, styles.veil]}>
              <Picture source={Images.playIcon} size={20} style={styles.play} />
              <View style={styles.band}>
                <AppText font="base12SemiBold" color={Colors.white} numberOfLines={1}>
                  {video.title}
                </AppText>
              </View>
            </View>
          </Touchable>
        ))}
      </ScrollArea>
    </View>
  );
});

const styles = StyleSheet.create({
  tile: {
    width: 142,
    height: 250,
    overflow: 'hidden',
    borderRadius: Metrics.radius.large,
    backgroundColor: Colors.black,
  },
  veil: { justifyContent: 'space-between', backgroundColor: theme.colors.overlay[100] },
  play: { alignSelf: 'flex-end', margin: theme.space.small },
  band: {
    height: 34,
    justifyContent: 'center',
    paddingHorizontal: theme.space.small,
    backgroundColor: theme.colors.overlay[400],
  },
});
