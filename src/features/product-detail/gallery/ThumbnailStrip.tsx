/*
 * Draws a row of small pictures, one per slide, and keeps the current one near the middle of the
 * screen. It holds no index: the caller passes `currentIndex` in and hears of taps through
 * `onPress`.
 */
import { useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useOnChange } from '@/components/hooks/useOnChange';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Picture } from '@/components/media/Picture';
import { Touchable } from '@/components/touchables/Touchable';
import { videoPictureUrl } from '@/features/product-detail/video-player/videoRules';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { isVideo, type Slide } from './slides';

const SIDE = 42;
/**
 * Used both in the row's style and in the arithmetic of `centreCurrent`. The two must agree, or
 * the scrolling drifts further off with every thumbnail.
 */
const GAP = theme.space.small;

interface Props {
  slides: readonly Slide[];
  currentIndex: number;
  onPress: (index: number) => void;
}

export function ThumbnailStrip({ slides, currentIndex, onPress }: Props) {
  const strip = useRef<ScrollView>(null);
  function centreCurrent() {
    // The leading padding, the thumbnails before this one with their gaps, then half of its own.
    // With a gap of 8, index 4 gives 8 + 4 × 50 + 21 = 229.
    const middle = GAP + currentIndex * (SIDE + GAP) + SIDE / 2;
    // On a screen 360 wide, 229 scrolls to 49. Index 3 gives 179 - 180 = -1, which is held at 0.
    strip.current?.scrollTo({ x: Math.max(0, middle - Metrics.screenWidth / 2) });
  }
  // The content's size triggers it too, since the strip may open on a later slide before its row
  // has been laid out.
  useOnChange(currentIndex, centreCurrent);

  return (
    <ScrollArea
      ref={strip}
      horizontal
      onContentSizeChange={centreCurrent}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {slides.map((slide, index) => {
        const picture = isVideo(slide) ? videoPictureUrl(slide.videoId, 'default.jpg') : slide.medium;
        return (
          <Touchable
            key={picture}
            accessibilityLabel={isVideo(slide) ? 'Lihat video' : `Lihat gambar ${index + 1}`}
            aria-selected={index === currentIndex}
            onPress={() => onPress(index)}
          >
            <View>
              <Picture source={picture} size={SIDE} fit="cover" />
              <View style={styles.veil} />
              {isVideo(slide) && <Picture source={Images.video} size={17} style={styles.videoMark} />}
            </View>
            <View style={[styles.marker, index === currentIndex && styles.currentMarker]} />
          </Touchable>
        );
      })}
    </ScrollArea>
  );
}

/**
 * Each thumbnail has a marker of the same height and just the current one is coloured, so the row
 * does not shift.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  row: { gap: GAP, padding: GAP },
  veil: { position: 'absolute', inset: 0, backgroundColor: Colors.black20 },
  videoMark: { position: 'absolute', left: 3, bottom: 3 },
  marker: { height: 3 },
  currentMarker: { backgroundColor: Colors.orange500 },
});
