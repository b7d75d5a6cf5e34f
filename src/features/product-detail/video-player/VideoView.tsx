/*
 * Stacks a web page that plays the video, a touch area across all of it, and the controls on top.
 * The hook behind `useVideoView` joins them: messages from the page go into its `onMessage`, its
 * scripts reach the page through the `page` ref, and its state decides whether cover and controls
 * are drawn. Taps land on the touch area, not in the page, so the player is steered by scripts
 * alone.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { WebUrlHolder } from '@/config/AppSettings';
import { WebView } from '@/platform/WebView';
import { Colors } from '@/theme/Colors';
import { playerPage } from './playerPage';
import { useVideoView, type VideoOptions } from './useVideoView';
import { VideoControls } from './VideoControls';
import { videoPictureUrl } from './videoRules';

interface Props extends VideoOptions {
  /** True while a finger is on the control bar. */
  onPreventParentScroll?: (isPrevented: boolean) => void;
}

/**
 * `onPreventParentScroll` is taken out for the controls; the other props go to the hook as they
 * are.
 */
export function VideoView({ onPreventParentScroll, ...options }: Props) {
  const video = useVideoView(options);
  // Only the id goes into the page. Polling renders this view about eight times a second during
  // play, and the memo hands over the same source object each time.
  const { videoId } = options.data;
  // The video service refuses a page that has no address of its own.
  const source = useMemo(() => ({ html: playerPage(videoId), baseUrl: WebUrlHolder.webUrl }), [videoId]);

  // The order matters, since later siblings lie over earlier ones. The touch area stays when the
  // cover goes, and is disabled once the video proves to be unavailable.
  return (
    <View style={styles.player}>
      <WebView
        ref={video.page}
        testID={options.isSimpleMode ? 'viewInlineVideo' : 'viewFullVideo'}
        source={source}
        playsMediaInline
        scrollEnabled={false}
        onMessage={video.onMessage}
      />
      <TouchableOsResponsive
        controlId={video.controlId}
        accessibilityLabel="Video produk"
        activeOpacity={1}
        disabled={!video.playback.isVideoAvailable}
        onPress={video.pressVideo}
        style={StyleSheet.absoluteFill}
      >
        {video.isCoverShown && (
          <Picture
            source={videoPictureUrl(videoId, 'hqdefault.jpg')}
            width="100%"
            height="100%"
            style={styles.cover}
          />
        )}
      </TouchableOsResponsive>
      {video.areControlsShown && (
        <VideoControls
          video={video}
          isSimpleMode={options.isSimpleMode}
          onPreventParentScroll={onPreventParentScroll}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  player: { flex: 1, backgroundColor: Colors.black },
  cover: { backgroundColor: Colors.black },
});
