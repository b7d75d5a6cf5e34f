/*
 * Presents the state of the variant sheet: VariantSummary shows the picture, values, price and
 * stock, and UnavailableWarning explains a combination that does not exist. Both read the same
 * choice, whose SKU and values describe the last existing combination even after a press led
 * nowhere. The summary thus keeps showing real data while the warning names what could not be
 * kept.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { VARIANT_COLOR } from '@/config/constants';
import { amountToPay } from '@/features/product/model/productRules';
import { calculateDiscount, formatCurrency, formatRupiah } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { isDiscounted } from '../priceRules';
import { ValueChips } from './chips';
import type { VariantChoice } from './variantChoice';

/**
 * isInStock has three states: true and false give a coloured label, while undefined means the
 * stock is unknown and gives a dash. Testing it for falsiness alone would turn unknown into sold
 * out.
 */
export function VariantSummary({ choice, isInStock }: { choice: VariantChoice; isInStock?: boolean }) {
  // Without a selected SKU the level values can still be filled from the first options, so chips
  // may appear with no colour, picture or price.
  const { sku, firstValue, secondValue } = choice;
  const price = sku?.price;
  // The amount the customer pays, shown as the main price. The former price and percentage appear
  // above it when isDiscounted accepts the pair: top 0 with 200,000 to pay shows just Rp200.000.
  const discountPrice = amountToPay(price);
  return (
    <View style={styles.summary}>
      <Picture testID="imgProduct" source={sku?.image} size={150} style={styles.picture} />
      <View style={styles.facts}>
        <ValueChips texts={[firstValue, secondValue, sku?.color?.name]} />
        {price && isDiscounted({ normalPrice: price.top, discountPrice }) && (
          <View style={styles.formerPrice}>
            <AppText testID="txtPriceTop" font="base12Regular" color={Colors.black300} struck>
              {formatCurrency(price.top)}
            </AppText>
            <AppText testID="txtDiscount" font="base12SemiBold" color={Colors.red400}>
              {translate('detail_product.discount', {
                total: calculateDiscount(price.top ?? 0, discountPrice ?? 0).discount,
              })}
            </AppText>
          </View>
        )}
        <AppText testID="txtPriceNormal" font="base18SemiBold" maxFontSizeMultiplier={1.3}>
          {formatRupiah(discountPrice)}
        </AppText>
        <AppText font="base12Regular">
          {'Stok: '}
          {isInStock === undefined ? (
            '-'
          ) : (
            <Span
              testID="txtStock"
              face="OpenSansSemiBold"
              color={isInStock ? Colors.green500 : Colors.red400}
            >
              {translate(isInStock ? 'detail_product.available' : 'detail_product.sold_out')}
            </Span>
          )}
        </AppText>
      </View>
    </View>
  );
}

/** `secondLabel` names the tree's second level, when it has one. */
export function UnavailableWarning({ choice, secondLabel }: { choice: VariantChoice; secondLabel?: string }) {
  // Names what the newly pressed option lacks. In a two-level tree that is the second-level value:
  // moving from 128 to an option without it gives "memori 128". In a one-level tree it is the
  // colour: moving from S-red to a size without red gives "varian warna red". The choice still
  // carries these old values, which is why they can be named here. The lowercasing in the sentence
  // also applies to the value itself.
  const subject = secondLabel
    ? `${secondLabel} ${choice.secondValue ?? ''}`
    : `varian ${VARIANT_COLOR} ${choice.sku?.color?.name ?? ''}`;
  return (
    <View testID="viewVariantUnavailable" style={styles.warning}>
      <Picture source={Images.warning} size={20} />
      <AppText role="alert" font="base12Regular" style={styles.sentence}>
        {'Pilihan '}
        <Span testID="txtVariantUnavailable" face="OpenSansBold">
          {subject.toLowerCase()}
        </Span>
        {` tidak tersedia, Anda bisa memilih ${(secondLabel ?? VARIANT_COLOR).toLowerCase()} lain yang tersedia.`}
      </AppText>
    </View>
  );
}

/**
 * `facts` takes the width left beside the picture, and `sentence` the width beside the icon, so
 * long text wraps instead of pushing out of the row.
 */
const styles = StyleSheet.create({
  summary: { flexDirection: 'row', alignItems: 'flex-end', gap: theme.space.medium },
  picture: { borderRadius: theme.radius.xl },
  facts: { flex: 1, gap: theme.space.xxs },
  formerPrice: { flexDirection: 'row', gap: theme.space.xs },
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.small,
    padding: theme.space.small,
    borderWidth: 1,
    borderColor: '#FFE9A1',
    borderRadius: theme.radius.large,
    backgroundColor: Colors.yellow200,
  },
  sentence: { flex: 1 },
});
