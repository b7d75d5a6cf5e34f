import { StyleSheet, View } from 'react-native';
import { ShimmerPlaceholder } from '@/components/feedback/Shimmer';
import { AppText } from '@/components/text/AppText';
import type { OrderLogEntry } from '@/features/orders/Order';
import { BarRow } from '@/features/orders/views/SkeletonBars';
import { DateUtils, timeStampToIndonesianFormat } from '@/i18n/dates';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

const DOT = 12;

interface Props {
  entry: OrderLogEntry;
  isActive: boolean;
  isLast: boolean;
}

export function TimelineRow({ entry: { status, createdAt }, isActive, isLast }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.track}>
        <View style={[styles.dot, isActive && styles.activeDot]} />
        {!isLast && <View style={styles.line} />}
      </View>
      <View style={[styles.texts, styles.gapBelow]}>
        <AppText font="base13SemiBold" color={isActive ? Colors.blue500 : Colors.black400}>
          {[status?.name, timeStampToIndonesianFormat(createdAt)].filter(Boolean).join(' - ')}
        </AppText>
        <AppText font="base12Regular">{status?.information}</AppText>
      </View>
      <AppText font="base12Regular" color={Colors.black400}>
        {createdAt ? DateUtils.toMoment(createdAt).format('HH:mm') : ''}
      </AppText>
    </View>
  );
}

export function TimelineRowPlaceholder() {
  return (
    <ShimmerPlaceholder style={styles.gapBelow}>
      <BarRow left={[150, 180, 180, 180]} right={[30]} height={15} />
    </ShimmerPlaceholder>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.space.medium },
  // Lowered as a whole, so that the dot is level with the title and the line still meets the next dot.
  track: { top: 3, alignItems: 'center' },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: Colors.black100 },
  activeDot: { backgroundColor: Colors.blue500 },
  line: { flex: 1, width: 1, backgroundColor: Colors.black100 },
  texts: { flex: 1, gap: theme.space.xxs },
  gapBelow: { paddingBottom: theme.space.xxl },
});
