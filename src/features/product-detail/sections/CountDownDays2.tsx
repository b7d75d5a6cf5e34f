import { StyleSheet, View } from 'react-native';
import { useSplitDate } from '@/components/hooks/useSplitDate';
import { AppText } from '@/components/text/AppText';
import { twoDigits } from '@/i18n/clock';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

export type CountedPeriod = Parameters<typeof useSplitDate>[0];

export function CountDownDays2({ period }: { period: CountedPeriod }) {
  const { days, hours, minutes, seconds } = useSplitDate({ ...period, showDate: true });
  return (
    <View role="timer" style={styles.box}>
      <AppText font="base13Bold" color={Colors.orange500}>
        {`${twoDigits(days)} hari`}
      </AppText>
      <AppText font="base13Bold" color={Colors.orange500}>
        {[hours, minutes, seconds].map(twoDigits).join(':')}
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
