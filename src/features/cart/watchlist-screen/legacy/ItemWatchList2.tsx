/*
 * Draws one watchlist entry as a card, and the shimmer card that holds its place during the first
 * load. The card keeps no state: it formats the entry it is given and reports taps through its
 * callbacks. Both cards share the same body and footer styles, so a change to those moves the real
 * card and its placeholder together.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { StackView } from '@/components/layout/StackView';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import type { WatchlistEntry } from '@/features/product/lists/useGetWatchlist';
import { amountToPay } from '@/features/product/model/productRules';
import { formatRupiah } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { cardStyles } from '../../cardStyles';

interface Props {
  item: WatchlistEntry;
  onPressProduct: (skuId: string) => void;
  onPressMoveToCart: (skuId: string) => void;
  /**
   * Takes the entry rather than its id, because the confirmation sheet also shows the name of the
   * entry's group.
   */
  onPressRemove: (entry: WatchlistEntry) => void;
}

/**
 * `memo` skips the redraw while the entry and all three handlers keep their identity. A handler
 * written inline by the parent would be new in each render and undo that.
 */
export const ItemWatchList2 = memo(function ItemWatchList2({
  item,
  onPressProduct,
  onPressMoveToCart,
  onPressRemove,
}: Props) {
  // Picture and name both open the product. The picture is kept from screen readers, so that they
  // meet one link instead of two for the same target.
  const openProduct = () => onPressProduct(item.id);
  // Missing data does not stop the card from being drawn: an absent group leaves the name blank,
  // an absent weight reads 0, and a price without an amount to pay is formatted as 0. The footer
  // offers the cart button only for a truthy `isAvailable`; an undefined value counts as out of
  // stock, just like false.
  return (
    <View style={cardStyles.card}>
      <View style={styles.body}>
        <TouchableOsResponsive accessible={false} onPress={openProduct}>
          <Picture source={item.imageUrl} size={100} />
        </TouchableOsResponsive>
        <StackView spacing={theme.space.xxs} style={cardStyles.wide}>
          <TouchableOsResponsive role="link" onPress={openProduct}>
            <AppText numberOfLines={3}>{`${item.group?.name ?? ''} ${item.group?.code ?? ''}`}</AppText>
          </TouchableOsResponsive>
          <StackView direction="row" spacing={theme.space.medium}>
            <AppText font="base10Regular" color={Colors.gray75}>
              {translate('watch_list.sku', { text: item.id })}
            </AppText>
            <AppText font="base10Regular" color={Colors.gray75}>
              {translate('watch_list.weight', { text: item.weight ?? 0 })}
            </AppText>
          </StackView>
          <AppText font="base18SemiBold">{formatRupiah(amountToPay(item.price) ?? 0)}</AppText>
        </StackView>
      </View>
      <View style={cardStyles.footer}>
        <TouchableImageView
          accessibilityLabel="Hapus dari watchlist"
          source={Images.deleteOrange}
          hitSlop={theme.space.medium}
          onPress={() => onPressRemove(item)}
        />
        {item.isAvailable ? (
          <TouchableImageView
            accessibilityLabel="Tambah ke keranjang"
            source={Images.addCartItem}
            size={32}
            onPress={() => onPressMoveToCart(item.id)}
          />
        ) : (
          <AppText font="base12SemiBold" color={Colors.gray50}>
            {translate('watch_list.out_stock')}
          </AppText>
        )}
      </View>
    </View>
  );
});

/**
 * Repeats the outline of the real card, with a block of 100 by 100 where the picture goes. The
 * bars are lower than real text, so the height is fixed at 200 and `space-between` pushes the
 * footer to the bottom edge.
 */
export function WatchlistPlaceHolder() {
  return (
    <ShimmerPlaceholder style={[cardStyles.card, styles.placeholder]}>
      <View style={styles.body}>
        <ShimmerView width={100} height={100} />
        <StackView style={cardStyles.wide}>
          <ShimmerView />
          <StackView direction="row">
            <ShimmerView width={60} />
            <ShimmerView width={60} />
          </StackView>
          <ShimmerView width={120} />
        </StackView>
      </View>
      <View style={cardStyles.footer}>
        <ShimmerView width={70} height={20} />
        <ShimmerView width={70} height={20} />
      </View>
    </ShimmerPlaceholder>
  );
}

/**
 * `body` serves the card and its placeholder, whereas `placeholder` is laid over the shared card
 * style for the shimmer alone.
 */
const styles = StyleSheet.create({
  body: { flexDirection: 'row', gap: theme.space.medium, padding: theme.space.large },
  placeholder: { height: 200, justifyContent: 'space-between' },
});
