/*
 * Draws one saved cart as a card, and a shimmering placeholder of the same frame for the time
 * before any cart is there. The row reduces the stored cart to a flat card object, shows its name,
 * date, item count and total, and hands that same object to the parent when the name, the detail
 * button or the remove button is pressed. It neither navigates nor deletes by itself. Row and
 * placeholder share the card, body, row and footer styles, so a change there affects both.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { dateFromResponseToWithSpaceFormat } from '@/i18n/dates';
import { amountText } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import type { SavedCart } from '@/state/cart/savedCart';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { cardStyles } from '../cardStyles';

/**
 * Date and total become display text here, so neither field of the card is fit for sorting or
 * arithmetic. The count is the number of entries, not of pieces: two entries of three pieces each
 * give 2. The products array is the cart's own, not a copy, so whoever receives a card must not
 * change it.
 */
const toCard = (cart: SavedCart) => ({
  id: cart.IDCart,
  saved_cart_name: cart.Name,
  saving_date: dateFromResponseToWithSpaceFormat(cart.updatedAt),
  total_item: cart.items.length,
  total_price: amountText(cart.total),
  products: cart.items,
});

/**
 * Derived from the function, so a field added or renamed there reaches the press handlers' types
 * without a second declaration.
 */
export type SavedCartCard = ReturnType<typeof toCard>;

interface Props {
  item: SavedCart;
  onPressRemove: (card: SavedCartCard) => void;
  onPressDetail: (card: SavedCartCard) => void;
}

/**
 * A render is skipped while all three props keep their identity. A parent that passes a new
 * function on each render undoes that.
 */
export const SavedCartItem2 = memo(function SavedCartItem2({ item, onPressRemove, onPressDetail }: Props) {
  const card = toCard(item);
  return (
    <View testID="viewSavedCart" style={cardStyles.card}>
      <View style={cardStyles.body}>
        <View style={cardStyles.row}>
          <TouchableOsResponsive role="link" onPress={() => onPressDetail(card)} style={cardStyles.wide}>
            <AppText numberOfLines={1}>{card.saved_cart_name}</AppText>
          </TouchableOsResponsive>
          <AppText font="base10Regular" color={Colors.gray75}>
            {card.saving_date}
          </AppText>
        </View>
        <View style={cardStyles.row}>
          <AppText font="base10Regular" color={Colors.gray75}>
            {`${card.total_item}${translate('saved_cart.items')}`}
          </AppText>
          <AppText font="base20SemiBold">{card.total_price}</AppText>
        </View>
      </View>
      <View style={cardStyles.footer}>
        <TouchableOsResponsive role="button" onPress={() => onPressRemove(card)} style={cardStyles.action}>
          <Picture source={Images.remove} size={16} />
          <AppText font="base14SemiBold" color={Colors.gray75}>
            {translate('saved_cart.remove')}
          </AppText>
        </TouchableOsResponsive>
        <TouchableOsResponsive role="button" onPress={() => onPressDetail(card)} style={cardStyles.action}>
          <AppText font="base14SemiBold" color={Colors.blue500}>
            {translate('saved_cart.detail')}
          </AppText>
        </TouchableOsResponsive>
      </View>
    </View>
  );
});

export function SavedCartItemPlaceholder() {
  // The fragment adds no view of its own, so the surrounding row or footer lays out the two bars
  // directly. In the second row, bars(60, 150) stands in for the item count and the total.
  const bars = (left: number, right: number) => (
    <>
      <ShimmerView width={left} height={20} />
      <ShimmerView width={right} height={20} />
    </>
  );
  return (
    <ShimmerPlaceholder style={cardStyles.card}>
      <View style={cardStyles.body}>
        <View style={cardStyles.row}>{bars(80, 80)}</View>
        <View style={cardStyles.row}>{bars(60, 150)}</View>
      </View>
      <View style={cardStyles.footer}>{bars(100, 100)}</View>
    </ShimmerPlaceholder>
  );
}
