import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { cardStyles, NAME_LINE_HEIGHT } from '@/features/product/cards/cardStyles';
import { DiscountRow, FinalPrice } from '@/features/product/cards/prices';
import { VariantChips } from '@/features/product/cards/VariantChips';
import type { ProductUi } from '@/features/product/model/ProductUi';
import { discountLabel } from '@/features/product/model/productRules';
import { theme } from '@/theme/theme';

export function ProductSimpleView({ data, onPress }: { data: ProductUi; onPress: (skuId: string) => void }) {
  const { skuId = '', priceNormal } = data;
  const discount = discountLabel(data);
  return (
    <TouchableOsResponsive
      role="button"
      onPress={() => onPress(skuId)}
      style={[cardStyles.frame, styles.card]}
    >
      <Picture testID="imgProduct" source={data.imageUrl} style={cardStyles.square} width="100%" />
      <View style={cardStyles.info}>
        <AppText
          testID="txtName"
          font="base12Regular"
          numberOfLines={2}
          lineHeight={NAME_LINE_HEIGHT}
          style={cardStyles.name}
        >
          {data.name}
        </AppText>
        <VariantChips variants={data.variants} />
        <View style={styles.prices}>
          <FinalPrice text={data.priceFinal} font="base14PoppinsBold" />
          <View style={styles.discountPlace}>
            {discount !== undefined && <DiscountRow priceNormal={priceNormal} discount={discount} />}
          </View>
        </View>
      </View>
    </TouchableOsResponsive>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 0, width: 142 },
  prices: { marginTop: theme.space.xxs },
  discountPlace: { minHeight: 20 },
});
