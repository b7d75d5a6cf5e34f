import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSplitDate } from '@/components/hooks/useSplitDate';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { twoDigits } from '@/i18n/clock';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

/** Unix seconds. */
export interface EventPeriod {
  startDate: number;
  endDate: number;
}

function TimeLeft({ startDate, endDate }: EventPeriod) {
  const left = useSplitDate({ startTimeStamp: startDate, endTimeStamp: endDate, showDate: true });
  if (left.days > 0) {
    return (
      <View role="timer" style={[styles.box, styles.days]}>
        <AppText font="base14PoppinsSemiBold">{`${left.days} Hari Lagi`}</AppText>
      </View>
    );
  }
  return (
    <View role="timer" style={styles.clock}>
      {(['hours', 'minutes', 'seconds'] as const).map((unit) => (
        <Fragment key={unit}>
          {unit !== 'hours' && (
            <AppText font="base18Bold" color={Colors.white}>
              :
            </AppText>
          )}
          <View style={styles.box}>
            <AppText font="base14Bold">{twoDigits(left[unit])}</AppText>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

export function CountdownStarted(period: EventPeriod) {
  return (
    <View style={styles.strip}>
      <Picture source={Images.bgTimer} fit="cover" style={StyleSheet.absoluteFill} />
      <AppText font="base14PoppinsMedium" color={Colors.white}>
        Berakhir dalam
      </AppText>
      <TimeLeft {...period} />
    </View>
  );
}

export function CountDownWaitingStart(period: EventPeriod) {
  return (
    <View style={styles.waiting}>
      <Picture source={Images.bgtimerWaitingToStart} fit="cover" style={StyleSheet.absoluteFill} />
      <AppText font="base20PoppinsBold" color={Colors.white}>
        Segera dimulai
      </AppText>
      <AppText font="base12PoppinsRegular" color={Colors.white} style={styles.hint}>
        Pantau terus supaya gak ketinggalan
      </AppText>
      <TimeLeft {...period} />
    </View>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' } as const;

const styles = StyleSheet.create({
  clock: { flexDirection: 'row', alignItems: 'center', gap: theme.space.small },
  box: { ...centred, minWidth: 31, height: 27, borderRadius: 5, backgroundColor: Colors.white },
  days: { paddingHorizontal: theme.space.medium },
  strip: {
    ...centred,
    flexDirection: 'row',
    gap: 22,
    height: 54,
    marginTop: theme.space.small,
    marginHorizontal: theme.space.medium,
    borderRadius: 10,
  },
  waiting: { ...centred, width: Metrics.screenWidth - 64, height: 152, borderRadius: 15 },
  hint: { marginBottom: theme.space.medium },
});
