/*
 * Renders the seek bar, the time label and the mute button of a video page. It holds no state:
 * position, duration and seeking come in with the playback state, and drags and presses leave
 * through the callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { Slider } from '@/components/inputs/Slider';
import { Icon } from '@/components/media/Icon';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { timeLabel, type VideoPlaybackState } from './playback';

/**
 * `Caption` stretches its backdrop by the same amount, so the controls must keep exactly this
 * height.
 */
export const CONTROLS_HEIGHT = 68;

interface Props {
  state: VideoPlaybackState;
  isMuted: boolean;
  /**
   * Receives the wanted state and not the present one: pressed while the sound is on, it gets
   * true.
   */
  onMute: (isMuted: boolean) => void;
  onSlidingStart: () => void;
  onValueChange: (time: number) => void;
  onSlidingComplete: (time: number) => void;
}

/**
 * The three seek callbacks are gathered in `seekProps` and reach the `Slider` unchanged. During a
 * seek the track grows from 2 to 4 and the thumb from 0 to 12, so outside a seek no thumb is
 * visible.
 */
export function SeekControls({ state, isMuted, onMute, ...seekProps }: Props) {
  return (
    <View style={styles.controls}>
      <Slider
        {...seekProps}
        accessibilityLabel="Posisi video"
        value={state.currentTime}
        maximumValue={state.duration}
        color={Colors.white}
        trackColor="#D9D9D98F"
        trackHeight={state.isSeeking ? 4 : 2}
        thumbSize={state.isSeeking ? 12 : 0}
      />
      <View style={styles.row}>
        <AppText testID="txtVideoTime" font="base12Regular" color={Colors.white}>
          {timeLabel(state)}
        </AppText>
        <Touchable
          accessibilityLabel={isMuted ? 'Nyalakan suara' : 'Matikan suara'}
          hitSlop={10}
          onPress={() => onMute(!isMuted)}
        >
          <Icon name={isMuted ? 'volume-off' : 'volume-up'} size={24} color={Colors.white} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  controls: { height: CONTROLS_HEIGHT, paddingHorizontal: theme.space.large, pointerEvents: 'box-none' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
