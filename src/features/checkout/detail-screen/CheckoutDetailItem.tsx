import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { StackView } from '@/components/layout/StackView';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { amountText, formatRupiah } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import type { CheckoutDetailLine } from '@/navigation/params/checkout';
import { theme } from '@/theme/theme';
import { shortageText, stockOf } from './detailLines';
import { LineProduct } from './LineProduct';

interface Props {
  data: CheckoutDetailLine;
  onPressEdit: (line: CheckoutDetailLine) => void;
}

const { font } = theme.colors;

export const CheckoutDetailItem = memo(function CheckoutDetailItem({ data, onPressEdit }: Props) {
  const { productSKU, quantity, price, dataCheckout } = data;
  const { isEnabled } = dataCheckout;
  return (
    <LineProduct
      testID={`viewCheckoutDetailItem${productSKU.id}`}
      sku={productSKU}
      isGreyed={!isEnabled}
      style={styles.line}
    >
      <AppText testID="txtPricexQty" font="base12Regular" color={isEnabled ? font.primary : font.quaternary}>
        {`${quantity} x ${amountText(dataCheckout.price)}`}
      </AppText>
      {isEnabled ? (
        <AppText testID="txtTotalPrice" font="base14Bold" align="right">
          {formatRupiah(price.total)}
        </AppText>
      ) : (
        <Shortage data={data} onPressEdit={onPressEdit} />
      )}
    </LineProduct>
  );
});

function Shortage({ data, onPressEdit }: Props) {
  const stock = stockOf(data);
  if (stock <= 0) {
    return (
      <AppText testID="txtStock" font="base12SemiBold" color={font.error} align="right">
        {translate('checkout_detail.empty_stock')}
      </AppText>
    );
  }
  return (
    <StackView direction="row" justify="space-between">
      <TouchableOsResponsive
        testID="btnEdit"
        role="button"
        hitSlop={theme.space.medium}
        onPress={() => onPressEdit(data)}
      >
        <AppText font="base12SemiBold" color={font.interactive}>
          Edit
        </AppText>
      </TouchableOsResponsive>
      <AppText testID="txtStock" font="base12SemiBold" color={font.warning}>
        {shortageText(stock, data.quantity, (total) =>
          translate('checkout_detail.stock_not_enought', { total }),
        )}
      </AppText>
    </StackView>
  );
}

const styles = StyleSheet.create({ line: { padding: theme.space.medium } });
