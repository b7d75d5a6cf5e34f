/*
 * Shows the price of a cart line for the customer's member type and, when it is lower than the
 * full price, the discount in percent and the full price struck through.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import type { MemberType } from '@/graphql/generated/schema';
import { formatRupiah } from '@/i18n/money';
import type { CartMirrorLine } from '@/state/cart/cart';
import { theme } from '@/theme/theme';
import { findMemberPrice } from '../cartRules';

interface Props {
  prices: CartMirrorLine['productSKU']['prices'];
  memberType?: MemberType | null;
  /**
   * Changes colours alone; the struck price looks the same either way.
   */
  isGreyed: boolean;
}

const { font, background } = theme.colors;

export function LinePrice({ prices, memberType, isGreyed }: Props) {
  const price = findMemberPrice(prices, memberType);
  // A missing price counts as 0. With 30000 and 19900 the discount is 33.67, shown as 33%. With
  // 100000 and 99500 it is 0.5 and becomes 0, so neither the chip nor the struck price appears.
  const top = price?.top ?? 0;
  const bottom = price?.bottom ?? 0;
  // Rounded down, unlike the discount on a product card.
  const discount = top > 0 && bottom > 0 ? Math.floor(((top - bottom) * 100) / top) : 0;

  // Without a `bottom` the `top` is shown as the price, and with neither it is a price of 0.
  return (
    <View style={styles.row}>
      <AppText testID="txtPrice" font="base14PoppinsSemiBold" color={isGreyed ? font.disabled : font.primary}>
        {formatRupiah(bottom || top)}
      </AppText>
      {discount > 0 && (
        <>
          <View
            style={[styles.chip, { backgroundColor: isGreyed ? background.secondary : background.error }]}
          >
            <AppText
              testID="txtPriceDiscount"
              font="base10SemiBold"
              color={isGreyed ? font.disabled : font.error}
            >
              {`${discount}%`}
            </AppText>
          </View>
          <AppText testID="txtPriceTop" font="base12Regular" color={font.quaternary} struck>
            {formatRupiah(top)}
          </AppText>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: theme.space.xs },
  chip: { paddingHorizontal: theme.space.xxs, borderRadius: theme.radius.medium },
});
