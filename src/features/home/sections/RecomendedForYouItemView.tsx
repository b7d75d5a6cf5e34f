import { StyleSheet, View } from 'react-native';
import { ProductSimpleView2 } from '@/features/product/cards/ProductSimpleView2';
import type { ProductUi } from '@/features/product/model/ProductUi';
import { theme } from '@/theme/theme';

interface Props {
  /** One or two products. */
  data: readonly ProductUi[];
  onPresItem(skuId: string): void;
}

export function RecomendedForYouItemView({ data: [left, right], onPresItem }: Props) {
  const slot = (product: ProductUi | undefined) => (
    <View style={styles.slot}>
      {product && (
        <ProductSimpleView2 testID="viewHomeSectionItem" data={product} newPrice onPress={onPresItem} />
      )}
    </View>
  );
  return (
    <View style={styles.row}>
      {slot(left)}
      {slot(right)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: theme.space.medium,
    paddingHorizontal: theme.space.medium,
    paddingBottom: theme.space.medium,
  },
  slot: { flex: 1 },
});
