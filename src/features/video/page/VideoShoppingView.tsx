/*
 * Draws one page of the video feed as a stack in which later children lie on top: player, poster,
 * a touch surface over the whole page, caption, seek controls and side buttons. The playback hook
 * owns the state: events from the player and the slider go into it, and the resulting state comes
 * back to the poster, the overlay and the controls. Mute is held by the parent and only passed
 * through.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingIndicator } from '@/components/feedback/loaders';
import { useBaseView } from '@/components/hooks/useBaseView';
import { Icon } from '@/components/media/Icon';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { NO_IMAGE } from '@/config/constants';
import { VideoPlayer } from '@/platform/VideoPlayer';
import { Colors } from '@/theme/Colors';
import type { Video } from '../videoData';
import { Caption } from './Caption';
import type { VideoPlaybackState } from './playback';
import { SeekControls } from './SeekControls';
import { SideButtons } from './SideButtons';
import { usePlayback } from './usePlayback';

const ERROR_COLOR = '#f27474';

interface Props {
  data: Video;
  /**
   * Also caps the expanded caption at half the page: 800 here lets it grow to 400.
   */
  height: number;
  /** Only the page that the feed rests on plays. */
  isFocus: boolean;
  isMute: boolean;
  onMute: (isMuted: boolean) => void;
  onVideoView: (videoId: string) => void;
  onProductDetailPress: (videoId: string, skuId: string) => void;
  /** The caption's own scroller has been released. */
  onCheckSnap: () => void;
}

export const VideoShoppingView = memo(function VideoShoppingView({
  data,
  height,
  isFocus,
  isMute,
  onMute,
  onVideoView,
  onProductDetailPress,
  onCheckSnap,
}: Props) {
  // The player is mounted only when the screen is ready. Until then no playback event arrives, so
  // the initial state keeps the poster and the loading indicator on show.
  const { isScreenReady } = useBaseView('VideoShoppingView', data.id, { checkScreenReady: true });
  // Runs when the hook finds that a view has begun; a video without an id is not reported.
  const { state, togglePause, playerProps, seekProps } = usePlayback(isFocus, () => {
    if (data.id) onVideoView(data.id);
  });

  // The player's key is the retry count, so going from 0 to 1 makes React discard the failed
  // player and mount a new one, which loads the address afresh. The poster depends on currentTime
  // being exactly 0: it covers the loading phase and goes with the first progress above 0.
  return (
    <View aria-hidden={!isFocus} style={[styles.page, { height }]}>
      {isScreenReady && (
        <VideoPlayer
          {...playerProps}
          key={state.retries}
          testID="videoPlayer"
          uri={data.videoUrl}
          muted={isMute}
        />
      )}
      {state.currentTime === 0 && (
        <Picture source={data.thumbnailUrl || NO_IMAGE.large} fit="cover" style={StyleSheet.absoluteFill} />
      )}
      <Touchable
        accessibilityLabel={state.isPaused ? 'Putar video' : 'Jeda video'}
        activeOpacity={1}
        onPress={togglePause}
        style={[StyleSheet.absoluteFill, styles.centred]}
      >
        <CentreOverlay {...state} />
      </Touchable>
      <Caption video={data} isFocus={isFocus} maxHeight={height / 2} onDragEnd={onCheckSnap} />
      <SeekControls {...seekProps} state={state} isMuted={isMute} onMute={onMute} />
      <SideButtons video={data} onProductDetailPress={onProductDetailPress} />
    </View>
  );
});

/**
 * The order of the checks sets the priority: loading hides an error, and an error hides the play
 * icon. A seek sets isPaused as well, so isSeeking is checked to keep the icon from flashing up
 * under the customer's finger.
 */
function CentreOverlay({ isLoading, isBuffering, isError, isPaused, isSeeking }: VideoPlaybackState) {
  if (isLoading || isBuffering) return <LoadingIndicator />;
  if (isError) {
    // This panel sits inside the page's touch surface, where a tap means a retry while isError is
    // set.
    return (
      <View style={[StyleSheet.absoluteFill, styles.centred, styles.error]}>
        <Icon name="report-problem" size={50} color={ERROR_COLOR} />
        <AppText color={ERROR_COLOR}>Video unavailable</AppText>
      </View>
    );
  }
  return isPaused && !isSeeking ? <Icon name="play-arrow" size={100} color="#FFFFFF4D" /> : null;
}

const styles = StyleSheet.create({
  page: { justifyContent: 'flex-end', overflow: 'hidden', userSelect: 'none' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  error: { backgroundColor: Colors.transparent50 },
});
