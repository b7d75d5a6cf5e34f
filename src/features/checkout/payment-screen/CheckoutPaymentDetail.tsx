/*
 * Lists the charges that make up the payment, followed by the deposit's terms and the dealer's
 * mark when their flags are set. The label table fixes both the wording and the order of the rows.
 * No sum is made here.
 */
import { InfoView } from '@/components/feedback/InfoView';
import { AppText } from '@/components/text/AppText';
import type { Charges } from '@/features/checkout/charges';
import { depositTerms } from '@/features/checkout/depositTerms';
import { CostRow, ProcessedBy } from '@/features/checkout/paymentRows';
import { Section } from '@/features/orders/views/Section';
import { type TranslationKey, translate } from '@/i18n/translator';
import { Images } from '@/theme/Images';

/**
 * The Record type makes the compiler demand a label as soon as Charges gains a key.
 */
const LABELS: Record<keyof Charges, TranslationKey> = {
  totalAmount: 'shipment.total_shop',
  shippingAmount: 'shipment.shipping',
  additionalFee: 'shipment.additional',
  protectionAmount: 'shipment.insurance',
  dropshipFee: 'cart.dropship_fee',
  voucherDiscount: 'shipment.voucher_discount',
};
/**
 * Object.keys is typed as plain strings, hence the cast. It keeps the order in which the labels
 * are written.
 */
const ROWS = Object.keys(LABELS) as (keyof Charges)[];

const TERMS = [{ message: 'Syarat dan Ketentuan Penggunaan Deposit:', item: depositTerms('.') }];

interface Props extends Charges {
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
      {ROWS.map((key) => {
        const amount = amounts[key];
        // Leaves out charges of zero as well as absent ones, so a purchase without a voucher has
        // no discount row.
        if (!amount) return null;
        // The discount arrives as a positive number and is negated for display: 25,000 is passed
        // on as -25,000.
        return (
          <CostRow
            key={key}
            textID={key}
            label={translate(LABELS[key])}
            amount={key === 'voucherDiscount' ? -amount : amount}
          />
        );
      })}
      {useDeposit && <InfoView testID="depositTerms" image={Images.infoBlue} data={TERMS} disableFlex />}
      {isDealer && <ProcessedBy testID="isDealer" logo={kordaviLogo} />}
    </Section>
  );
}
