import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShimmerPlaceholder } from '@/components/feedback/Shimmer';
import { Line } from '@/components/layout/separators';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import type { OrderSummary } from '@/features/orders/Order';
import { BadgePurchaseStatus } from '@/features/orders/views/BadgePurchaseStatus';
import { Deadline } from '@/features/orders/views/Deadline';
import { OrderTypeChips } from '@/features/orders/views/OrderTypeChips';
import { Label, sectionStyles } from '@/features/orders/views/Section';
import { BarRow } from '@/features/orders/views/SkeletonBars';
import { DateUtils } from '@/i18n/dates';
import { formatRupiah } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

interface Props {
  item: OrderSummary;
  onPress: (item: OrderSummary) => void;
}

export const PurchaseHistoryItem = memo(function PurchaseHistoryItem({ item, onPress }: Props) {
  const deadline = item.waitingPaymentExpiredAt;
  const uniqueCode = item.paymentInformation?.bankTransfer?.uniqueCode?.code ?? 0;
  return (
    <TouchableOsResponsive role="button" onPress={() => onPress(item)} style={styles.card}>
      <View style={sectionStyles.spread}>
        <View style={styles.identity}>
          <View style={styles.codeLine}>
            <AppText font="base14SemiBold">{item.code}</AppText>
            <OrderTypeChips order={item} />
          </View>
          {item.createdAt ? <Label text={DateUtils.toMoment(item.createdAt).format('D MMM YY')} /> : null}
        </View>
        <View style={sectionStyles.stackAtEnd}>
          <BadgePurchaseStatus status={item.status} />
          {deadline ? <Deadline text={DateUtils.toMoment(deadline).format('D MMM HH:mm')} /> : null}
        </View>
      </View>
      <Line />
      <View style={[sectionStyles.spread, styles.amountLine]}>
        <View>
          <Label text={translate('history.total_order_amount')} />
          <AppText font="base14Bold">
            {item.total === null ? '-' : formatRupiah(item.total + uniqueCode)}
          </AppText>
        </View>
        <AppText font="base12SemiBold" color={Colors.blue500}>
          Lihat Rincian
        </AppText>
      </View>
    </TouchableOsResponsive>
  );
});

export function PurchaseHistoryItemPlaceholder() {
  return (
    <ShimmerPlaceholder style={styles.card}>
      <BarRow left={[120, 50]} right={[80]} height={15} />
      <Line />
      <BarRow left={[80, 90]} right={[80]} height={15} />
    </ShimmerPlaceholder>
  );
}

const styles = StyleSheet.create({
  card: {
    ...theme.shadows.small,
    gap: theme.space.medium,
    marginHorizontal: theme.space.medium,
    marginVertical: theme.space.xs,
    padding: theme.space.medium,
    borderRadius: theme.radius.large,
  },
  identity: { flex: 1, gap: theme.space.xxs },
  codeLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: theme.space.small },
  amountLine: { alignItems: 'center' },
});
