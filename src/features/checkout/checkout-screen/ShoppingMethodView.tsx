import { ColorStyle, InfoView } from '@/components/feedback/InfoView';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { IDInvoiceType } from '@/config/constants';
import { translate } from '@/i18n/translator';
import { CheckoutSection, sectionStyles } from './CheckoutSection';
import type { ShoppingMethodTexts } from './shoppingMethodTexts';

interface Props extends ShoppingMethodTexts {
  type?: IDInvoiceType;
}

export function ShoppingMethodView({ type, shoppingMethod = '', boldTitle, info }: Props) {
  return (
    <CheckoutSection
      testID="viewShoppingMethod"
      title={translate('buying_method.title')}
      titleTestID="txtTitle"
      aside={
        <AppText testID="txtValue" font="base12Regular" align="right" style={sectionStyles.fill}>
          {shoppingMethod.trimEnd()}
          {boldTitle ? <Span face="OpenSansSemiBold">{` ${boldTitle}`}</Span> : null}
        </AppText>
      }
    >
      {type !== IDInvoiceType.ONLINE && (
        <InfoView data={[{ message: info }]} colorStyle={ColorStyle.BLUE} showInfoIcon disableFlex />
      )}
    </CheckoutSection>
  );
}
