/*
 * Shows the video feed as a vertical pager whose pages are as high as the area under the header.
 * The pager waits until that area has been measured and `useVideoFeed` has videos. From then on
 * the feed's active index follows the pager's snaps and decides which page has the focus, and
 * reaching the end asks the feed for more.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VerticalPager } from '@/components/carousel/VerticalPager';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { LoadingIndicator } from '@/components/feedback/loaders';
import { RetryView } from '@/components/feedback/RetryView';
import { useBaseScreen } from '@/components/hooks/useBaseScreen';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { useBarMetrics } from '@/theme/Metrics';
import { EmptyFeed, FeedPlaceholder } from './feedStates';
import { VideoShoppingView } from './page/VideoShoppingView';
import { useVideoFeed } from './useVideoFeed';

export function VideoShoppingScreen() {
  const { navBarPaddingBottom } = useBarMetrics();
  // `powerMode` widens the pager's window: 1 gives a `windowSize` of 3, and 2 gives 5.
  const { powerMode } = useBaseScreen('VideoShoppingScreen');
  // Muting is one value for the whole feed, but it is passed on to the active page alone; the
  // other pages get false.
  const feed = useVideoFeed();
  // 0 means not measured yet and keeps the pager from being mounted with pages of no height.
  const [height, setHeight] = useState(0);

  // Used before the first measurement and while `feed.videos` is missing. A failure that comes
  // when videos are held does not push the pager aside.
  const withoutFeed = feed.failure ? (
    <Container>
      <RetryView {...feed.failure} />
    </Container>
  ) : (
    <FeedPlaceholder />
  );

  return (
    <Container style={[styles.screen, { marginBottom: navBarPaddingBottom }]}>
      <CustomHeader title={translate('video_shopping.title')} />
      <View
        // A covered screen may measure 0, which must not cost the feed its place.
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height || height)}
        style={styles.feed}
      >
        {height === 0 || !feed.videos ? (
          withoutFeed
        ) : (
          <VerticalPager
            ref={feed.pager}
            testID="listVideos"
            data={feed.videos}
            height={height}
            windowSize={powerMode * 2 + 1}
            keyExtractor={({ id }) => id}
            renderItem={({ item, index }) => (
              <VideoShoppingView
                {...feed.pageHandlers}
                data={item}
                height={height}
                isFocus={index === feed.activeIndex}
                isMute={index === feed.activeIndex && feed.isMuted}
              />
            )}
            onSnapToItem={feed.setActiveIndex}
            onEndReached={feed.loadMore}
            onEndReachedThreshold={0.1}
            ListEmptyComponent={<EmptyFeed height={height} />}
            ListFooterComponent={feed.videos.length > 0 ? <LoadingIndicator /> : null}
          />
        )}
      </View>
      <AlertMessage ref={feed.toast} addSafeArea={false} />
    </Container>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.black },
  feed: { flex: 1 },
});
