import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { StackView } from '@/components/layout/StackView';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { amountText } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import type { SavedCartItem } from '@/state/cart/savedCart';
import { priceToPay } from '@/state/product/restProduct';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { cardStyles } from '../cardStyles';
import { gramsOf } from './AdaptorSavedCartToCart';

interface Props {
  item: SavedCartItem;
  onPressTitle: (sku: string) => void;
  onPressRight: (itemId: number) => void;
}

export const DetailSavedCartItem = memo(function DetailSavedCartItem({
  item,
  onPressTitle,
  onPressRight,
}: Props) {
  const price = priceToPay(item);
  return (
    <View style={styles.card}>
      <View style={cardStyles.body}>
        <TouchableOsResponsive role="link" onPress={() => onPressTitle(item.sku)}>
          <AppText>{item.product?.Name}</AppText>
        </TouchableOsResponsive>
        <StackView direction="row" align="center">
          <View style={styles.chip}>
            <AppText font="base10Regular">{item.sku}</AppText>
          </View>
          <AppText font="base10Regular" color={Colors.gray75}>
            {`${translate('saved_cart.weight')} ${gramsOf(item)} ${translate('saved_cart.gram')}`}
          </AppText>
        </StackView>
        <View style={cardStyles.row}>
          <AppText font="base10SemiBold" color={Colors.gray75}>
            {`${item.Qty} ${translate('saved_cart.x')} ${amountText(price)}`}
          </AppText>
          <AppText font="base20SemiBold">{amountText(price && item.Qty * price)}</AppText>
        </View>
      </View>
      <View style={[cardStyles.footer, styles.footer]}>
        <TouchableOsResponsive
          role="button"
          onPress={() => onPressRight(item.IDItem)}
          style={cardStyles.action}
        >
          <AppText font="base14SemiBold" color={Colors.blue500}>
            {translate('saved_cart.watchlist')}
          </AppText>
        </TouchableOsResponsive>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { marginBottom: theme.space.small, backgroundColor: Colors.white },
  chip: {
    paddingHorizontal: theme.space.small,
    paddingVertical: theme.space.xxxs,
    borderRadius: theme.radius.medium,
    backgroundColor: Colors.gray20,
  },
  footer: { justifyContent: 'flex-end' },
});
