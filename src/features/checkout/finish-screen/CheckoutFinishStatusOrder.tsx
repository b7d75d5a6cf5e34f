import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { ProcessedBy } from '@/features/checkout/paymentRows';
import { awaitsCodConfirmation, type OrderDetail } from '@/features/orders/Order';
import { BadgePurchaseStatus } from '@/features/orders/views/BadgePurchaseStatus';
import { Label, Section, type SectionProps, sectionStyles } from '@/features/orders/views/Section';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';

const WAITING = {
  picture: Images.hours2,
  title: 'payment.success_payment_cod',
  message: 'payment.success_payment_cod_info',
} as const;

const PAID = {
  picture: Images.checkSuccess,
  title: 'payment.success_payment',
  message: 'payment.success_payment_info',
} as const;

function bannerOf(order: OrderDetail) {
  if (awaitsCodConfirmation(order)) return WAITING;
  return order.paymentInformation?.paidAt ? PAID : undefined;
}

export function CheckoutFinishStatusOrder({
  code,
  data,
  style,
  testID = 'viewCheckoutFinishStatusOrder',
}: SectionProps & { code: string; data?: OrderDetail }) {
  const banner = data && bannerOf(data);
  return (
    <Section testID={testID} style={style}>
      {banner && (
        <View style={[sectionStyles.centred, styles.banner]}>
          <Picture testID="imgSuccess" source={banner.picture} size={120} />
          <AppText testID="txtSuccessTitle" role="heading" font="base15SemiBold" align="center">
            {translate(banner.title)}
          </AppText>
          <AppText testID="txtSuccessMessage" font="base12Regular" color={Colors.black500} align="center">
            {translate(banner.message)}
          </AppText>
        </View>
      )}
      <View testID="viewStatusData" style={sectionStyles.spread}>
        <View style={[sectionStyles.stack, styles.status]}>
          <Label testID="txtOrderStatusTitle" text={translate('history.order_status')} />
          <BadgePurchaseStatus status={data?.status} />
        </View>
        <View style={sectionStyles.stackAtEnd}>
          <Label testID="txtInvoiceCodeTitle" text={translate('payment.invoice_code')} />
          <AppText testID="txtInvoiceCode" font="base14SemiBold">
            {code}
          </AppText>
        </View>
      </View>
      {data?.isHandledByKordavi && <ProcessedBy testID="viewDealerContainer" logo={Images.dealerLogo} />}
    </Section>
  );
}

const styles = StyleSheet.create({
  banner: { marginBottom: theme.space.medium },
  status: { flexShrink: 1, alignItems: 'flex-start' },
});
