/*
 * Lists the costs of an order row by row, with the amount to pay beneath a line. The figures are
 * worked out in detailRules; this component only formats them.
 */
import { StyleSheet, View } from 'react-native';
import { Line } from '@/components/layout/separators';
import { AppText } from '@/components/text/AppText';
import { Section, sectionStyles, ValueRow } from '@/features/orders/views/Section';
import { amountText } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import { amountToPay, type Costs, costRowsOf } from './detailRules';

/**
 * The props go whole to both helpers, so the rows and the total rest on the same figures. Labels
 * serve as keys and must differ between rows.
 */
export function PaymentDetailSectionView(costs: Costs) {
  return (
    <Section title={translate('detail_invoice.order_detail_title')}>
      {costRowsOf(costs).map((row) => (
        <ValueRow key={row.label} {...row} />
      ))}
      <Line />
      <View style={sectionStyles.spread}>
        <AppText font="base14SemiBold" style={styles.title}>
          {translate('detail_invoice.payment_total')}
        </AppText>
        <AppText font="base14Bold">{amountText(amountToPay(costs))}</AppText>
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({ title: { flexShrink: 1 } });
