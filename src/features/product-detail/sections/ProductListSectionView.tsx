import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { AppText } from '@/components/text/AppText';
import { toProductViewData } from '@/features/product/model/converters';
import type { ProductListDataPdpFragment } from '@/graphql/generated/operations';
import { theme } from '@/theme/theme';
import { ProductSimpleView } from './ProductSimpleView';

interface Props {
  testID: string;
  title: string;
  data: readonly ProductListDataPdpFragment[];
  onPressItem: (skuId: string) => void;
}

export const ProductListSectionView = memo(function ProductListSectionView(props: Props) {
  const { testID, title, data, onPressItem } = props;
  return (
    <View testID={testID} style={styles.section}>
      <AppText testID="txtTitle" font="base16PoppinsSemiBold" style={styles.title}>
        {title}
      </AppText>
      <ScrollArea testID="listContent" horizontal contentContainerStyle={styles.cards}>
        {data.map((record) => (
          <ProductSimpleView key={record.idProduct} data={toProductViewData(record)} onPress={onPressItem} />
        ))}
      </ScrollArea>
    </View>
  );
});

const styles = StyleSheet.create({
  section: { paddingTop: theme.space.large },
  title: { paddingHorizontal: theme.space.large },
  cards: { gap: theme.space.medium, padding: theme.space.large, paddingTop: theme.space.small },
});
