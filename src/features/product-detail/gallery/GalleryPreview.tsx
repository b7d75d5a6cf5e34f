/*
 * Shows the gallery's slides over the whole screen, with a carousel, a strip of thumbnails and a
 * button that saves the picture in view. The index lives in the `gallery` object handed in, not
 * here: a swipe reports through `onPreviewSnap`, and the new index then redraws the counter, the
 * marked thumbnail and the save button. A tap on a thumbnail does not set the index but asks the
 * carousel to move.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Animated, StatusBar, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Carousel } from '@/components/carousel/Carousel';
import type { SnapHandle } from '@/components/carousel/useSnapping';
import { useOnMount } from '@/components/hooks/useOnMount';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { Picture } from '@/components/media/Picture';
import { SheetWindow } from '@/components/overlays/SheetWindow';
import { VideoView } from '@/features/product-detail/video-player/VideoView';
import { translate } from '@/i18n/translator';
import { device } from '@/platform/device';
import { Colors } from '@/theme/Colors';
import { Fonts } from '@/theme/Fonts';
import { Images } from '@/theme/Images';
import { Metrics, useBarMetrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { isVideo } from './slides';
import { ThumbnailStrip } from './ThumbnailStrip';
import type { Gallery } from './useGallery';

function SlideIn({ children }: { children: ReactNode }) {
  // The initialiser function makes the value once per mount. It starts a full screen height down,
  // so the first frame is drawn out of sight below the edge.
  const [translateY] = useState(() => new Animated.Value(Metrics.screenHeight));
  useOnMount(() => {
    const slide = Animated.timing(translateY, {
      toValue: 0,
      duration: theme.time.medium,
      useNativeDriver: device.supportsNativeAnimation,
    });
    slide.start();
    // Ends the slide when the preview is closed before it has arrived.
    return () => slide.stop();
  });
  return (
    <Animated.View testID="viewGalleryPreview" style={[styles.preview, { transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}

export function GalleryPreview({ gallery }: { gallery: Gallery }) {
  const { navBarPaddingBottom } = useBarMetrics();
  // The preview's own carousel, apart from `gallery.carousel`, which stays mounted on the page
  // behind it.
  const carousel = useRef<SnapHandle>(null);
  // Set by the video view, which can hold the carousel still while it needs the horizontal gesture
  // itself.
  const [isSwipeBlocked, setIsSwipeBlocked] = useState(false);
  // Saving belongs to the page's hook and outlives the preview: closed and opened again during a
  // save, the button still shows it as running.
  const { isSaving, save } = gallery.saving;
  // Undefined when the index lies past the end, as when new slides are fewer. The save button is
  // then left out, as it is for a video.
  const current = gallery.slides[gallery.index];

  return (
    <SheetWindow onRequestClose={gallery.closePreview}>
      <StatusBar barStyle="light-content" />
      <SlideIn>
        <CustomHeader
          title={gallery.counter}
          textTitleStyle={styles.title}
          iconColor={Colors.white}
          backgroundColor={Colors.black}
          onPressLeft={gallery.closePreview}
        />
        <Carousel
          ref={carousel}
          data={gallery.slides}
          firstItem={gallery.index}
          scrollEnabled={!isSwipeBlocked}
          onSnapToItem={gallery.onPreviewSnap}
          style={styles.carousel}
          renderItem={({ item }) =>
            isVideo(item) ? (
              <VideoView
                data={gallery.playbackOf(item.videoId)}
                isViewActive={gallery.isVideoWatched}
                onUpdateState={gallery.setPlayback}
                onPreventParentScroll={setIsSwipeBlocked}
              />
            ) : (
              <Picture source={item.original} width="100%" style={styles.picture} />
            )
          }
        />
        <ThumbnailStrip
          slides={gallery.slides}
          currentIndex={gallery.index}
          onPress={(index) => carousel.current?.snapToItem(index)}
        />
        <View style={[styles.saveArea, { marginBottom: theme.space.large + navBarPaddingBottom }]}>
          {current && !isVideo(current) ? (
            <Button
              text={translate('detail_product.unduh_gambar')}
              image={Images.downloadNew}
              primaryColor={Colors.black}
              secondaryColor={Colors.blue500}
              loading={isSaving}
              onPress={() => save(current.original)}
              style={styles.save}
            />
          ) : null}
        </View>
      </SlideIn>
    </SheetWindow>
  );
}

/**
 * The save area keeps its height of 40 on a video too, where it has no button. The carousel takes
 * the height that is left, so it does not change size from slide to slide.
 */
const styles = StyleSheet.create({
  preview: { flex: 1, backgroundColor: Colors.black },
  // The margin balances the back button, so that the title stands in the middle of the screen.
  title: { ...Fonts.style.base17PoppinsMedium, marginRight: 46, color: Colors.white, textAlign: 'center' },
  carousel: { flexGrow: 1, flexShrink: 1 },
  picture: { flex: 1 },
  saveArea: {
    height: 40,
    marginHorizontal: theme.space.large,
    marginTop: theme.space.small,
  },
  save: { height: 40, borderWidth: 1, borderRadius: theme.radius.large, borderColor: Colors.blue500 },
});
