import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/media/Icon';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Touchable } from '@/components/touchables/Touchable';
import type { CheckoutLine } from '@/features/cart/CartLineUtils';
import { VariantView } from '@/features/cart/cart-line/VariantView';
import { formatRupiah } from '@/i18n/money';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { CheckoutSection, sectionStyles } from './CheckoutSection';

interface Props {
  data: readonly CheckoutLine[];
  isQrSSD: boolean;
}

export function SectionProductList({ data, isQrSSD }: Props) {
  const [isExpanded, setIsExpanded] = useState(isQrSSD);
  return (
    <CheckoutSection testID="viewSectionproduct" title="Ringkasan Belanja" titleTestID="txtSectionTitle">
      {(isExpanded ? data : data.slice(0, 1)).map((line) => (
        <Productitem key={line.id} line={line} />
      ))}
      {data.length > 1 && (
        <Touchable
          role="button"
          aria-expanded={isExpanded}
          hitSlop={theme.space.small}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.toggle}
        >
          <AppText testID="txtbtnShow" font="base12SemiBold" color={Colors.blue500}>
            {isExpanded ? 'Tutup produk lainnya' : `Lihat ${data.length - 1} produk lainnya`}
          </AppText>
          <Icon
            name={isExpanded ? 'keyboard-arrow-up' : 'keyboard-arrow-down'}
            size={18}
            color={Colors.blue500}
          />
        </Touchable>
      )}
    </CheckoutSection>
  );
}

function Productitem({ line }: { line: CheckoutLine }) {
  return (
    <View testID={`viewProductItem${line.id}`} style={[sectionStyles.box, styles.product]}>
      <Picture testID="imgProduct" source={line.image} size={75} style={styles.picture} />
      <View style={styles.texts}>
        <AppText testID="txtProductname" font="base12Regular" numberOfLines={2} ellipsizeMode="middle">
          {line.name}
        </AppText>
        <VariantView dataProductSKU={line.productSKU} data={line.variantStrings} />
        <View>
          <AppText testID="txtpriceSection" font="base12Regular" color={Colors.black500} align="right">
            {`${line.quantity} x ${formatRupiah(line.price)}`}
          </AppText>
          <AppText testID="txtTotalSection" font="base14Bold" align="right">
            {formatRupiah(line.quantity * line.price)}
          </AppText>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  product: { flexDirection: 'row', gap: theme.space.medium },
  picture: { borderRadius: 5 },
  texts: { flex: 1, gap: theme.space.xxs },
  toggle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: theme.space.xxs },
});
