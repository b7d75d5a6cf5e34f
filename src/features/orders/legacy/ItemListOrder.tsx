/*
 * Draws one line of a legacy order as a card, with picture, title, sku and weight above, and count
 * and price below. The item comes from ListOrder, which has already turned the weight into grams
 * and chosen between the two prices, so only formatting is left to do here. Picture and title are
 * separate touch targets that do the same thing, and the caller decides what a press opens.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { Label, Section, sectionStyles, ValueRow } from '@/features/orders/views/Section';
import { formatRupiah } from '@/i18n/money';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import type { ListOrderItem } from './ListOrder';

export function ItemListOrder({
  item,
  onPressItem,
}: {
  item: ListOrderItem;
  /**
   * Receives the line's IDItem, which the screen uses to open the product.
   */
  onPressItem: (id: number) => void;
}) {
  const open = () => onPressItem(item.id);
  // The plural starts at 2. The price beside this label is not multiplied by the count: 3 items
  // priced 45000 show "3 items" and Rp45.000.
  const count =
    item.items > 1 ? translate('history.items', { amount: item.items }) : translate('history.item');
  return (
    <Section>
      <View style={sectionStyles.spread}>
        <TouchableOsResponsive accessibilityLabel={item.title} onPress={open}>
          <Picture source={item.image} size={80} />
        </TouchableOsResponsive>
        <View style={styles.texts}>
          <TouchableOsResponsive role="link" onPress={open}>
            <AppText numberOfLines={3}>{item.title}</AppText>
          </TouchableOsResponsive>
          <View style={sectionStyles.inline}>
            <AppText font="base11SemiBold" style={styles.sku}>
              {translate('history.sku', { text: item.sku })}
            </AppText>
            <Label text={translate('history.weight', { weight: item.weight })} />
          </View>
        </View>
      </View>
      <ValueRow label={count}>
        <AppText font="base18SemiBold">{formatRupiah(item.price)}</AppText>
      </ValueRow>
    </Section>
  );
}

/**
 * The texts take the width that the picture leaves, which lets a long title wrap.
 */
const styles = StyleSheet.create({
  texts: { flex: 1, gap: theme.space.small },
  sku: {
    paddingVertical: theme.space.xxxs,
    paddingHorizontal: theme.space.xs,
    backgroundColor: Colors.gray10,
  },
});
