import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInterval } from '@/components/hooks/useInterval';
import { AppText } from '@/components/text/AppText';
import { twoDigits } from '@/i18n/clock';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

interface Props {
  /** Seconds. Only the first value counts. */
  remainingTime?: number;
  /** Called once, unless there was nothing to count. */
  onFinish: () => void;
}

export function CountDownDays2({ remainingTime = 0, onFinish }: Props) {
  // Timers stand still in the background, so each tick reads the clock.
  const [endsAt] = useState(() => Date.now() + remainingTime * 1000);
  const secondsLeft = () => Math.max(0, Math.round((endsAt - Date.now()) / 1000));
  const [left, setLeft] = useState(secondsLeft);

  function tick() {
    const seconds = secondsLeft();
    setLeft(seconds);
    if (seconds === 0 && left > 0) onFinish();
  }
  useInterval(tick, left > 0 ? 1000 : null);

  return (
    <View role="timer" style={styles.box}>
      <AppText font="base13Bold" color={Colors.orange500}>
        {`${twoDigits(left / 86_400)} hari`}
      </AppText>
      <AppText font="base13Bold" color={Colors.orange500}>
        {[(left / 3600) % 24, (left / 60) % 60, left % 60].map(twoDigits).join(':')}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.xs,
    height: 24,
    paddingHorizontal: theme.space.small,
    borderRadius: 5,
    backgroundColor: Colors.white,
  },
});
