/*
 * Splits a number of seconds into hours, minutes and seconds and shows them as flip cards with
 * dots between. It holds no state: each new `secondsLeft` yields new digits, and NumberCard
 * animates the change.
 */
import { StyleSheet, View } from 'react-native';
import { twoDigits } from '@/i18n/clock';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { NumberCard } from './NumberCard';

function Digits({ value, previous = value, size }: { value: number; previous?: number; size: number }) {
  const before = twoDigits(previous);
  // `place` counts from the right and serves as the key, so the units card stays the same card
  // when the number of digits changes: three digits have places 3, 2, 1 and two have 2, 1.
  const cards = [...twoDigits(value)].map((digit, index, all) => ({
    place: all.length - index,
    digit,
    previous: before.charAt(index),
  }));
  return cards.map(({ place, ...card }) => <NumberCard key={place} {...card} size={size} />);
}

function Separator() {
  return (
    <View style={styles.separator}>
      <View style={styles.dot} />
      <View style={styles.dot} />
    </View>
  );
}

/** The flip clock. Hours do not wrap at 24. */
export function CountdownTimer({ secondsLeft, size }: { secondsLeft: number; size: number }) {
  // 3725 seconds give 1 hour, 62 % 60 = 2 minutes and 5 seconds.
  const hours = Math.floor(secondsLeft / 3600);
  const minutes = Math.floor(secondsLeft / 60) % 60;
  // The clock runs down, so the second shown before is one higher; for 59 the modulo makes it 0
  // and not 60.
  const seconds = secondsLeft % 60;
  return (
    <View role="timer" aria-label={[hours, minutes, seconds].map(twoDigits).join(':')} style={styles.clock}>
      <Digits value={hours} size={size} />
      <Separator />
      <Digits value={minutes} size={size} />
      <Separator />
      <Digits value={seconds} previous={(seconds + 1) % 60} size={size} />
    </View>
  );
}

const styles = StyleSheet.create({
  clock: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xxxs },
  separator: { gap: theme.space.xxs, marginHorizontal: theme.space.xxxs },
  dot: { width: 3, height: 3, borderRadius: 1.5, backgroundColor: Colors.black700 },
});
