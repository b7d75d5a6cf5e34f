import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventDateType, useSplitDate } from '@/components/hooks/useSplitDate';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

export type ParadePeriod = Omit<Parameters<typeof useSplitDate>[0], 'showDate'>;

/** Its ticks do not redraw the children. */
export function WhileRunning({ period, children }: { period: ParadePeriod; children: ReactNode }) {
  return useSplitDate(period).eventDateType === EventDateType.STARTED ? children : null;
}

/** Whole days are split off and not shown. */
export function CountDown({ period }: { period: ParadePeriod }) {
  const left = useSplitDate({ ...period, showDate: true });
  return (
    <View testID="viewCountDown" role="timer" style={styles.row}>
      {(['hours', 'minutes', 'seconds'] as const).map((unit) => (
        <Fragment key={unit}>
          {unit !== 'hours' && (
            <View style={styles.colon}>
              <View style={styles.dot} />
              <View style={styles.dot} />
            </View>
          )}
          <View style={styles.box}>
            <AppText font="base10Bold" color={Colors.white}>
              {String(left[unit]).padStart(2, '0')}
            </AppText>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 24, flexDirection: 'row', alignItems: 'center', gap: 5 },
  box: {
    paddingVertical: theme.space.xxxs,
    paddingHorizontal: theme.space.xxs,
    borderRadius: 5,
    backgroundColor: theme.colors.red[400],
  },
  colon: { gap: 5 },
  dot: { width: 2.5, height: 2.5, borderRadius: 1.25, backgroundColor: theme.colors.neutral[400] },
});
