import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Line, SectionSpacer } from '@/components/layout/separators';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import { CostRow, ShareRow } from '@/features/checkout/paymentRows';
import { Label, Section, type SectionProps, sectionStyles, ValueRow } from '@/features/orders/views/Section';
import { formatRupiah } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { costRowsOf, methodOf, type PaidOrder, totalPaymentOf } from './paymentSummary';

/** Without an order it shows a dash and offers no breakdown. */
export function CheckoutFinishPaymentMethod({ data, style, testID }: SectionProps & { data?: PaidOrder }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View testID={testID} style={style}>
      <View style={[sectionStyles.section, sectionStyles.spread, styles.row]}>
        <View style={sectionStyles.stack}>
          <Label testID="txtPaymentMethodTitle" text={translate('bank_transfer.payment_method')} />
          <AppText testID="txtPaymentMethod" font="base14SemiBold">
            {data ? translate(methodOf(data).name) : '-'}
          </AppText>
        </View>
        {data && (
          <Touchable
            testID="btnDetail"
            role="button"
            hitSlop={theme.space.medium}
            onPress={() => setOpen(true)}
          >
            <AppText font="base14SemiBold" color={Colors.blue500}>
              {translate('payment.show_detail')}
            </AppText>
          </Touchable>
        )}
      </View>
      {isOpen && data && <BreakdownSheet order={data} onClose={() => setOpen(false)} />}
    </View>
  );
}

function BreakdownSheet({ order, onClose }: { order: PaidOrder; onClose: () => void }) {
  const { name, shares } = methodOf(order);
  return (
    <BottomSheet title={translate('payment.detail')} onClose={onClose}>
      <Section>
        <ValueRow label={translate('bank_transfer.payment_method')} value={translate(name)} />
      </Section>
      <SectionSpacer />
      <Section>
        {costRowsOf(order).map(({ id, label, amount }) => (
          <CostRow
            key={id}
            testID={`view${id}`}
            textID={`txt${id}`}
            label={translate(label)}
            amount={amount}
          />
        ))}
        <Line />
        <View style={[sectionStyles.spread, styles.row]}>
          <AppText testID="txtTotalPaymentTitle" font="base14SemiBold">
            {translate('payment.total')}
          </AppText>
          <AppText testID="txtTotalPayment" font="base16SemiBold">
            {formatRupiah(totalPaymentOf(order))}
          </AppText>
        </View>
        {shares.map((share) => (
          <ShareRow key={share.means} {...share} testID={`view${share.means}`} />
        ))}
      </Section>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ row: { flexWrap: 'wrap', alignItems: 'center' } });
