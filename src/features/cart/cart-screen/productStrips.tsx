import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { ProductSimpleView2 } from '@/features/product/cards/ProductSimpleView2';
import { ProductView } from '@/features/product/cards/ProductView';
import type { WatchlistEntry } from '@/features/product/lists/useGetWatchlist';
import { fromProductListGraphqlToProductUi } from '@/features/product/model/converters';
import { fromParadeToProductUi } from '@/features/product/model/restConverters';
import type { ParadeSection } from '@/state/product/restProduct';
import { theme } from '@/theme/theme';

type ParadeEntry = ParadeSection['parade_items'][number];

interface Props<Item> {
  items: readonly Item[];
  onPressItem: (skuId: string) => void;
}

const paradeCard = (entry: ParadeEntry, style: ViewStyle, onPress: (skuId: string) => void) =>
  entry.item && (
    <ProductView
      key={entry.item.sku}
      data={fromParadeToProductUi(entry)}
      enableAddToCart={false}
      style={style}
      onPress={onPress}
    />
  );

/** Entries of the older watch list get the full card. */
export const WatchlistProduct = memo(function WatchlistProduct({
  items,
  onPressItem,
}: Props<WatchlistEntry | ParadeEntry>) {
  return (
    <ScrollArea horizontal contentContainerStyle={styles.strip}>
      {items.map((entry) =>
        'item' in entry ? (
          paradeCard(entry, styles.watched, onPressItem)
        ) : (
          <ProductSimpleView2
            key={entry.id}
            newPrice
            data={fromProductListGraphqlToProductUi(entry)}
            style={styles.watched}
            onPress={onPressItem}
          />
        ),
      )}
    </ScrollArea>
  );
});

export const RecommendedProduct = memo(function RecommendedProduct({
  items,
  onPressItem,
  style,
}: Props<ParadeEntry> & { style?: StyleProp<ViewStyle> }) {
  return (
    <ScrollArea horizontal style={style} contentContainerStyle={styles.strip}>
      {items.map((entry) => paradeCard(entry, styles.recommended, onPressItem))}
    </ScrollArea>
  );
});

const styles = StyleSheet.create({
  strip: { gap: theme.space.small, paddingHorizontal: theme.space.large, paddingVertical: theme.space.small },
  watched: { width: 142 },
  recommended: { width: 150 },
});
