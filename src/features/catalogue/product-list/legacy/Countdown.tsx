/*
 * Counts down to the start of an event, or to its end if it has begun, and asks for a reload once
 * that moment has passed. The server's time is the base, and the device's clock only measures how
 * long the strip has been on screen, so a wrong device clock does no harm. The interval updates
 * `elapsed`, and all else is derived from it in render.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInterval } from '@/components/hooks/useInterval';
import { useOnChange } from '@/components/hooks/useOnChange';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import type { EventPeriod } from '../events/countdowns';
import { CountdownTimer } from './CountdownTimer';

interface Props extends EventPeriod {
  /** The server's time, from which the strip counts on. Key the strip by it. */
  currentTime: number;
  isSpread: boolean;
  /** Runs once, when the start or the end has passed. */
  onTimerRefreshes: () => void;
}

export function Countdown({ startDate, endDate, currentTime, isSpread, onTimerRefreshes }: Props) {
  // Read once, on mount. A new `currentTime` without a remount would still be counted from this
  // old moment.
  const [shownAt] = useState(Date.now);
  const [elapsed, setElapsed] = useState(0);
  // Judged by the time at mount, so the strip does not move on from start to end by itself.
  const isUpcoming = currentTime < startDate;
  // With start 1000 and current time 998, 2 elapsed seconds leave 0, which is still shown as
  // running; the third gives -1, which is over. The timer below never gets less than 0.
  const secondsLeft = (isUpcoming ? startDate : endDate) - currentTime - elapsed;
  const isOver = secondsLeft < 0;

  // Measured from the clock and not added up tick by tick, so late ticks cause no drift.
  useInterval(() => setElapsed(Math.round((Date.now() - shownAt) / 1000)), isOver ? null : 1000);
  useOnChange(isOver, onTimerRefreshes);

  return (
    <View style={[styles.strip, isSpread && styles.spread]}>
      {isSpread && (
        <Picture
          source={Images.detailProductHeader}
          fit="cover"
          style={[StyleSheet.absoluteFill, styles.faint]}
        />
      )}
      <View style={styles.label}>
        <Picture source={Images.timerIcon} size={20} />
        <AppText font="base14SemiBold">{isUpcoming ? 'Countdown to Start' : 'Countdown to End'}</AppText>
      </View>
      <CountdownTimer secondsLeft={Math.max(0, secondsLeft)} size={20} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: theme.space.medium,
    padding: theme.space.medium,
    backgroundColor: Colors.white,
  },
  spread: { justifyContent: 'space-between' },
  faint: { opacity: 0.25 },
  label: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xs },
});
