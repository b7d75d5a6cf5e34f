/*
 * Draws the square carousel at the top of the product page, with a counter over it, and mounts the
 * full-screen preview while that is open. All state comes from `useGallery`, and the same object
 * goes to the preview, so both work on one index and one playback state. As the component is
 * memoised, a redraw of the page passes it by while its props stay the same.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/carousel/Carousel';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { VideoView } from '@/features/product-detail/video-player/VideoView';
import { Colors } from '@/theme/Colors';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { GalleryPreview } from './GalleryPreview';
import { isVideo } from './slides';
import { type GalleryProps, useGallery } from './useGallery';

/**
 * Carousel, pictures and frame share this side, which makes the gallery a square as wide as the
 * screen.
 */
const SIDE = Metrics.screenWidth;

/** The product page's gallery. */
export const ProductDetail = memo(function ProductDetail(props: GalleryProps) {
  // The video here is inactive while the preview is open, so the two views of it do not play
  // together. Each reports to `setPlayback` and reads from `playbackOf`, which lets one continue
  // from the state the other left.
  const gallery = useGallery(props);
  return (
    <View style={styles.gallery}>
      <Carousel
        ref={gallery.carousel}
        testID="viewGallery"
        data={gallery.slides}
        firstItem={gallery.index}
        onSnapToItem={gallery.onSnap}
        style={styles.carousel}
        renderItem={({ item, index }) =>
          isVideo(item) ? (
            <VideoView
              key={item.videoId}
              isSimpleMode
              data={gallery.playbackOf(item.videoId)}
              isViewActive={gallery.isVideoWatched && !gallery.isPreviewOpen}
              onUpdateState={gallery.setPlayback}
              onFullscreenClickListener={gallery.openPreview}
            />
          ) : (
            <TouchableOsResponsive
              accessibilityLabel={`Perbesar gambar ${index + 1}`}
              activeOpacity={1}
              onPress={gallery.openPreview}
            >
              <Picture source={item.large} size={SIDE} />
            </TouchableOsResponsive>
          )
        }
      />
      <View style={styles.counter}>
        <AppText testID="txtGalleryCounter" font="base11Regular" color={Colors.white}>
          {gallery.counter}
        </AppText>
      </View>
      {gallery.isPreviewOpen && <GalleryPreview gallery={gallery} />}
    </View>
  );
});

/**
 * The counter lies over the slide but takes no touches, so a tap on it still reaches the picture
 * below.
 */
const styles = StyleSheet.create({
  gallery: { width: SIDE, height: SIDE, backgroundColor: Colors.white },
  carousel: { height: SIDE },
  counter: {
    position: 'absolute',
    right: 15,
    bottom: 17,
    paddingHorizontal: theme.space.small,
    paddingVertical: theme.space.xxxs,
    borderRadius: 10,
    backgroundColor: Colors.black54,
    pointerEvents: 'none',
  },
});
