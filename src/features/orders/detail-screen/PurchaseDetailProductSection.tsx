/*
 * Lists the products of an order, folded to the first one until the customer asks for the rest.
 * Each item is drawn by OrderItemBox, and the handlers from the parent are bound here to the item
 * they belong to.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '@/components/media/Icon';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import type { OrderDetail, OrderItem } from '@/features/orders/Order';
import { Section, sectionStyles } from '@/features/orders/views/Section';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { canDownloadWarranty } from './detailRules';
import { OrderItemBox } from './OrderItemBox';

interface Props {
  data: OrderDetail;
  onPressItem: (item: OrderItem) => void;
  /**
   * Reaches a box only for an item that canDownloadWarranty lets through; otherwise the box gets
   * undefined and leaves out its button.
   */
  onPressDownload: (item: OrderItem) => void;
}

export function PurchaseDetailProductSection({ data, onPressItem, onPressDownload }: Props) {
  const [isExpanded, setExpanded] = useState(false);
  // Missing items become an empty list, which draws neither a box nor the toggle.
  const items = data.items ?? [];
  // With four items, the folded list shows the first and the toggle reads "Lihat 3 produk
  // lainnya". A single item has no toggle, as nothing is hidden.
  return (
    <Section title="Detail Produk">
      {(isExpanded ? items : items.slice(0, 1)).map((item, index) => (
        <OrderItemBox
          // biome-ignore lint/suspicious/noArrayIndexKey: one SKU may stand on two lines, at two prices
          key={index}
          item={item}
          onPress={() => onPressItem(item)}
          onPressDownload={canDownloadWarranty(data, item) ? () => onPressDownload(item) : undefined}
        />
      ))}
      {items.length > 1 && (
        <TouchableOsResponsive
          role="button"
          aria-expanded={isExpanded}
          hitSlop={theme.space.small}
          onPress={() => setExpanded(!isExpanded)}
          style={[sectionStyles.inline, styles.toggle]}
        >
          <AppText font="base12SemiBold" color={Colors.blue500}>
            {isExpanded ? 'Tutup produk lainnya' : `Lihat ${items.length - 1} produk lainnya`}
          </AppText>
          <Icon
            set="entypo"
            name={isExpanded ? 'chevron-up' : 'chevron-down'}
            size={16}
            color={Colors.blue500}
          />
        </TouchableOsResponsive>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  toggle: { justifyContent: 'center' },
});
