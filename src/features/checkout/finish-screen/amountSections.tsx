import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dash, Line } from '@/components/layout/separators';
import { InfoBottomSheet } from '@/components/sheets/InfoBottomSheet';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { depositTerms } from '@/features/checkout/depositTerms';
import { Label, Section, type SectionProps, sectionStyles } from '@/features/orders/views/Section';
import { amountText } from '@/i18n/money';
import { type TranslationKey, translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

type Styled = Pick<SectionProps, 'style'>;

const TERMS = [{ item: depositTerms() }];

export function PaymentDepositSectionView({ nominal = 0, style }: Styled & { nominal?: number }) {
  const [areTermsOpen, setTermsOpen] = useState(false);
  return (
    <View testID="viewDepositTotalSection" style={[styles.card, style]}>
      <Section>
        <Amount testID="txtNominal" caption="pembayaran.deposit_pay_total" amount={nominal} />
      </Section>
      <Line />
      <TouchableOsResponsive
        testID="btnTnc"
        role="button"
        onPress={() => setTermsOpen(true)}
        style={styles.terms}
      >
        <AppText font="base13SemiBold" color={Colors.blue500} align="center">
          {translate('pembayaran.deposit_pay_tnc_button')}
        </AppText>
      </TouchableOsResponsive>
      <InfoBottomSheet
        testID="bsTnc"
        isVisible={areTermsOpen}
        title={translate('pembayaran.deposit_pay_tnc_title_modal')}
        data={TERMS}
        onClosePress={() => setTermsOpen(false)}
      />
    </View>
  );
}

export function PaymentCodSectionView({ total, style }: Styled & { total: number | null }) {
  return (
    <Section testID="viewPaymentCODSection" style={style}>
      <Amount testID="txtTotal" caption="bank_transfer.payment_total" amount={total} />
      <Dash dashWidth={2} />
      <AppText testID="txtInfo" font="base12Regular">
        {translate('payment.cod_total_info')}
      </AppText>
    </Section>
  );
}

function Amount({
  caption,
  amount,
  testID,
}: {
  caption: TranslationKey;
  amount: number | null;
  testID: string;
}) {
  return (
    <View style={sectionStyles.stack}>
      <Label testID="txtTitle" text={translate(caption)} />
      <AppText testID={testID} font="base18SemiBold">
        {amountText(amount)}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: Colors.white },
  terms: { padding: theme.space.medium },
});
