import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { EventDateType, useSplitDate } from '@/components/hooks/useSplitDate';
import { ClockBoxes } from '@/components/text/ClockBoxes';
import { theme } from '@/theme/theme';

export type ParadePeriod = Omit<Parameters<typeof useSplitDate>[0], 'showDate'>;

/** Its ticks do not redraw the children. */
export function WhileRunning({ period, children }: { period: ParadePeriod; children: ReactNode }) {
  return useSplitDate(period).eventDateType === EventDateType.STARTED ? children : null;
}

export function CountDown({ period }: { period: ParadePeriod }) {
  // There is no box for days, so they stay in the hours.
  const left = useSplitDate(period);
  return (
    <ClockBoxes
      left={left}
      font="base10Bold"
      gap={5}
      boxStyle={styles.box}
      dotStyle={styles.dot}
      style={styles.row}
    />
  );
}

const styles = StyleSheet.create({
  row: { height: 24 },
  box: {
    paddingVertical: theme.space.xxxs,
    paddingHorizontal: theme.space.xxs,
    borderRadius: 5,
    backgroundColor: theme.colors.red[400],
  },
  dot: { width: 2.5, height: 2.5, borderRadius: 1.25, backgroundColor: theme.colors.neutral[400] },
});
