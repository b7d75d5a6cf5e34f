import { InfoView } from '@/components/feedback/InfoView';
import { AppText } from '@/components/text/AppText';
import { depositTerms } from '@/features/checkout/depositTerms';
import { CostRow, ProcessedBy } from '@/features/checkout/paymentRows';
import { Section } from '@/features/orders/views/Section';
import { translate } from '@/i18n/translator';
import { Images } from '@/theme/Images';

const ROWS = [
  ['totalAmount', 'shipment.total_shop'],
  ['shippingAmount', 'shipment.shipping'],
  ['additionalFee', 'shipment.additional'],
  ['protectionAmount', 'shipment.insurance'],
  ['dropshipFee', 'cart.dropship_fee'],
  ['voucherDiscount', 'shipment.voucher_discount'],
] as const;

const TERMS = [{ message: 'Syarat dan Ketentuan Penggunaan Deposit:', item: depositTerms('.') }];

interface Props extends Partial<Record<(typeof ROWS)[number][0], number>> {
  useDeposit?: boolean;
  isDealer?: boolean;
  kordaviLogo?: string | null;
}

export function CheckoutPaymentDetail({ useDeposit, isDealer, kordaviLogo, ...amounts }: Props) {
  return (
    <Section>
      <AppText testID="paymentDetailTitle" role="heading" font="base14PoppinsSemiBold">
        {translate('payment.payment_detail')}
      </AppText>
      {ROWS.map(([key, label]) => {
        const amount = amounts[key];
        if (!amount) return null;
        return (
          <CostRow
            key={key}
            textID={key}
            label={translate(label)}
            amount={key === 'voucherDiscount' ? -amount : amount}
          />
        );
      })}
      {useDeposit && <InfoView testID="depositTerms" image={Images.infoBlue} data={TERMS} disableFlex />}
      {isDealer && <ProcessedBy testID="isDealer" logo={kordaviLogo} />}
    </Section>
  );
}
