/*
 * Draws one product of a video as a row: picture, name and code, variants, sku number, weight and
 * price. Each missing value has its own fallback, so an incomplete sku still gives a full row. A
 * press passes the sku's id to the parent, which decides where it leads.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Line } from '@/components/layout/separators';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { Touchable } from '@/components/touchables/Touchable';
import { NO_IMAGE } from '@/config/constants';
import { ProductText } from '@/features/product/cards/ProductText';
import { DiscountRow, FinalPrice } from '@/features/product/cards/prices';
import { VariantChips } from '@/features/product/cards/VariantChips';
import { amountToPay } from '@/features/product/model/productRules';
import { formatRupiah } from '@/i18n/money';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import type { VideoSku } from '../videoData';

interface Props {
  data: VideoSku;
  /**
   * The parent leaves this false for the last row, so no line trails the list.
   */
  isAddSeparator: boolean;
  onProductDetailPress: (skuId: string) => void;
}

/**
 * A discount shows only if it changes what the customer pays. With a top price of 100000 and 80000
 * to pay, a discount of '20' shows; with 100000 to pay, it does not. The text '0' is truthy in
 * JavaScript and so needs a check of its own.
 */
const isDiscounted = (price: NonNullable<VideoSku['price']>) =>
  Boolean(price.top && price.discount) && price.top !== amountToPay(price) && price.discount !== '0';

export const Product2View = memo(function Product2View({
  data,
  isAddSeparator,
  onProductDetailPress,
}: Props) {
  const { id, imageUrl, group, variants, weightInKg, price } = data;
  // Computed even when the sku has no price. An empty or zero result leaves the final price out of
  // the row instead of printing a zero amount.
  const finalPrice = amountToPay(price);
  // Without an id the row still shows, with a dash as its number, but a press does nothing. A
  // weight that is missing or 0 reads "- Kg".
  return (
    <>
      <Touchable role="button" onPress={() => id && onProductDetailPress(id)} style={styles.row}>
        <Picture testID="imgProduct" source={imageUrl || NO_IMAGE.medium} size={75} style={styles.picture} />
        <View style={styles.texts}>
          <ProductText name={group?.name ?? ''} code={group?.code ?? ''} />
          <VariantChips variants={variants} />
          <View style={[styles.line, styles.facts]}>
            <AppText testID="txtSkuCode" font="base11Regular" color={Colors.black500} style={styles.sku}>
              SKU: <Span face="OpenSansSemiBold">{id || '-'}</Span>
            </AppText>
            <AppText testID="txtWeight" font="base11Regular" color={Colors.black500}>
              Berat: <Span face="OpenSansSemiBold">{`${weightInKg || '-'} Kg`}</Span>
            </AppText>
          </View>
          <View style={styles.line}>
            {finalPrice ? <FinalPrice text={formatRupiah(finalPrice)} font="base12Bold" /> : null}
            {price && isDiscounted(price) && (
              <DiscountRow badgeFirst discount={price.discount} priceNormal={formatRupiah(price.top)} />
            )}
          </View>
        </View>
      </Touchable>
      {isAddSeparator && <Line padding={theme.space.large} />}
    </>
  );
});

/**
 * The texts take the width left beside the picture, and each line wraps, so a discount that does
 * not fit next to the price moves below it. The sku's minimum width makes the weight start at the
 * same place after short numbers.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: theme.space.small,
    paddingHorizontal: theme.space.large,
    paddingVertical: theme.space.medium,
  },
  picture: { borderRadius: 10 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: theme.space.xxs },
  facts: { marginVertical: theme.space.xxs },
  sku: { minWidth: 100 },
});
