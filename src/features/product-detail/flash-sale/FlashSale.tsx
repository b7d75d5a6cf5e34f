import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '@/components/feedback/ProgressBar';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useSplitDate } from '@/components/hooks/useSplitDate';
import { Gradient } from '@/components/media/Gradient';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { ClockBoxes } from '@/components/text/ClockBoxes';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import type { ProductEvent } from '../pageTypes';

interface Props {
  data: ProductEvent;
  onTimerEnd?: () => void;
}

export function FlashSale({ data, onTimerEnd }: Props) {
  return (
    <Gradient colors={['#E46000', '#FFB03A']} angle={90} style={styles.band}>
      <Picture source={Images.flashSaleBgPdpBg} width={107} height={84} style={styles.decoration} />
      <View style={styles.stock}>
        <View style={styles.row}>
          <Picture source={Images.pdpFlashSaleIcon} size={16} />
          <AppText font="base13PoppinsSemiBold" color={Colors.white}>
            Flash Sale
          </AppText>
        </View>
        <ProgressBar
          progress={(data.stockPercent ?? 0) / 100}
          width={Metrics.screenWidth / 2}
          color="#FFD028"
          gradientFrom="#FFED91"
          trackColor="rgba(26, 26, 26, 0.2)"
        />
        <AppText font="base10SemiBold" color={Colors.white}>
          {data.stockTypeText}
        </AppText>
      </View>
      <Clock data={data} onTimerEnd={onTimerEnd} />
    </Gradient>
  );
}

function Clock({ data, onTimerEnd }: Props) {
  // There is no box for days, so they stay in the hours.
  const left = useSplitDate({ startTimeStamp: data.start, endTimeStamp: data.end });
  const reportEnd = useLatestCallback(() => onTimerEnd?.());
  useEffect(() => {
    if (left.isDone) reportEnd();
  }, [left.isDone, reportEnd]);

  return (
    <ClockBoxes
      left={left}
      font="base12SemiBold"
      gap={theme.space.xxs}
      boxStyle={styles.box}
      dotStyle={styles.dot}
    />
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 73,
    paddingHorizontal: theme.space.large,
    overflow: 'hidden',
  },
  decoration: { position: 'absolute', top: 0, right: 0, opacity: 0.5 },
  stock: { flex: 1, gap: theme.space.xxs },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xxs },
  dot: { width: 3, height: 3, borderRadius: 2, backgroundColor: Colors.white },
  box: {
    minWidth: 26,
    padding: theme.space.xxs,
    borderRadius: theme.radius.medium,
    backgroundColor: Colors.black,
  },
});
