/*
 * Draws the buttons, the slider and the two clocks that lie over a video. It keeps no state of its
 * own: what it shows is read from `video`, and a press or a drag calls back into that object,
 * whose changed state arrives with the next render. While a finger is on the bar, the parent is
 * told to hold its scrolling, so that a drag on the slider does not move the page as well.
 */
import { StyleSheet, View } from 'react-native';
import { useOnMount } from '@/components/hooks/useOnMount';
import { Slider } from '@/components/inputs/Slider';
import { AppText } from '@/components/text/AppText';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { formatTime } from '@/i18n/clock';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import type { useVideoView } from './useVideoView';

interface Props {
  /**
   * The object that `VideoView` got from its one call of the hook, so the buttons and the web page
   * act on the same state.
   */
  video: ReturnType<typeof useVideoView>;
  isSimpleMode?: boolean;
  /**
   * Gets true when a touch starts on the bar, and false when it ends, is cancelled or the controls
   * go away.
   */
  onPreventParentScroll?: (isPrevented: boolean) => void;
}

export function VideoControls({ video, isSimpleMode, onPreventParentScroll }: Props) {
  const { isPlay, isMuted, isReplay, seekTo } = video.playback;
  // Used only while the video is not playing. At the end of a video `isPlay` is false and
  // `isReplay` true, which gives the replay picture, but the press is the same `togglePlay`.
  const pausedButton = isReplay
    ? { source: Images.replay, accessibilityLabel: 'Putar ulang' }
    : { source: Images.play, accessibilityLabel: 'Putar' };
  // Also runs when no touch came before it, so a parent must accept a false that follows no true.
  const release = () => onPreventParentScroll?.(false);
  // The controls may hide under a resting finger, whose lifting then goes unreported.
  useOnMount(() => release);

  // In simple mode the middle button goes away during play, because a tap on the playing video
  // then opens the full view instead. The sound button stays in both modes.
  return (
    <View style={styles.layer}>
      {!(isPlay && isSimpleMode) && (
        <TouchableImageView
          {...(isPlay ? { source: Images.pause, accessibilityLabel: 'Jeda' } : pausedButton)}
          // In the full view, a tap on the video has shown this button for the next one.
          controlId={isSimpleMode ? undefined : video.controlId}
          size={50}
          onPress={video.togglePlay}
        />
      )}
      <View
        onTouchStart={() => onPreventParentScroll?.(true)}
        onTouchEnd={release}
        onTouchCancel={release}
        style={[styles.bar, isSimpleMode && styles.simpleBar]}
      >
        {!isSimpleMode && (
          <>
            <Time testID="txtVideoTime" seconds={seekTo} />
            <Slider
              accessibilityLabel="Posisi video"
              disabled={!video.isReady}
              value={seekTo}
              maximumValue={video.duration}
              step={1}
              thumbImage={Images.ellipse}
              color={Colors.white}
              trackColor={Colors.black500}
              onSlidingStart={video.beginSeeking}
              onSlidingComplete={video.endSeeking}
              style={styles.slider}
            />
            <Time testID="txtVideoDuration" seconds={video.duration} />
          </>
        )}
        <TouchableImageView
          accessibilityLabel={isMuted ? 'Nyalakan suara' : 'Matikan suara'}
          source={isMuted ? Images.mute : Images.unmute}
          size={24}
          onPress={video.toggleSound}
          style={styles.sound}
        />
      </View>
    </View>
  );
}

/**
 * The fixed width of the box keeps the slider from changing length as the digits change.
 */
function Time({ seconds, testID }: { seconds: number; testID: string }) {
  return (
    <View style={styles.time}>
      <AppText testID={testID} font="base12Regular" color={Colors.white} align="center">
        {formatTime(seconds)}
      </AppText>
    </View>
  );
}

/**
 * With `box-none`, touches between the controls fall through to the touch area that `VideoView`
 * lays beneath. The full bar does without it, so a finger beside the slider still counts as on the
 * bar.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 10,
    paddingHorizontal: 10,
  },
  // Leaves room for the gallery's counter.
  simpleBar: { paddingRight: 60, pointerEvents: 'box-none' },
  slider: { flex: 1 },
  time: {
    width: 50,
    paddingVertical: theme.space.xxxs,
    borderRadius: theme.radius.large,
    backgroundColor: Colors.gray100v2a70,
  },
  sound: { width: 32, height: 32 },
});
