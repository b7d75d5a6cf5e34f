/*
 * Asks a cash-on-delivery customer to confirm the order, with a phone number that can be pressed
 * inside the sentence. It takes no props.
 */
import { InfoView } from '@/components/feedback/InfoView';
import { Span } from '@/components/text/Span';
import { callPhoneNumber } from '@/features/links/contact';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Section } from './Section';

export function PurchaseDetailConfirmOrderCod() {
  // The number comes from the translations and is both shown and dialled, so its text must stay
  // something callPhoneNumber can use.
  const number = translate('detail_invoice.cs_number');
  const message = (
    <Span>
      {translate('detail_invoice.confirm_order_cod')}
      <Span role="link" face="OpenSansBold" color={Colors.blue500} onPress={() => callPhoneNumber(number)}>
        {number}
      </Span>
    </Span>
  );
  return (
    <Section
      testID="viewPurchaseDetailConfirmOrderCod"
      title={translate('detail_invoice.confirm_order_cod_title')}
    >
      <InfoView showInfoIcon isTextJustify disableFlex data={[{ message }]} />
    </Section>
  );
}
