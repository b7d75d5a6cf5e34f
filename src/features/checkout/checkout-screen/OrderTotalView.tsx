import { StyleSheet, View } from 'react-native';
import { Dash } from '@/components/layout/separators';
import { AppText } from '@/components/text/AppText';
import { amountText, formatRupiah } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { CheckoutSection, sectionStyles } from './CheckoutSection';
import { type Costs, costSummary } from './costs';
import { CostRowsPlaceholder } from './placeholders';

export function OrderTotalView({ hasFailed, ...costs }: Costs & { hasFailed: boolean }) {
  const { rows = [], total } = costSummary(costs) ?? {};
  return (
    <CheckoutSection>
      {total === undefined && !hasFailed && <CostRowsPlaceholder />}
      {rows.length > 1 && (
        <>
          {rows.map(({ key, title, value }) => (
            <View key={key} testID={`item${key}`} style={sectionStyles.spread}>
              <AppText testID="txtLeft" font="base12Regular" color={Colors.black500} style={styles.title}>
                {title}
              </AppText>
              <AppText testID="txtRight" font="base12Regular">
                {formatRupiah(value)}
              </AppText>
            </View>
          ))}
          <Dash />
        </>
      )}
      <View style={sectionStyles.spread}>
        <AppText testID="txtTotalTitle" font="base14SemiBold" style={styles.title}>
          {translate('payment.total')}
        </AppText>
        <AppText testID="txtTotalValue" font="base16SemiBold">
          {hasFailed ? amountText(total) : formatRupiah(total)}
        </AppText>
      </View>
    </CheckoutSection>
  );
}

// The amounts keep their room.
const styles = StyleSheet.create({ title: { flexShrink: 1 } });
