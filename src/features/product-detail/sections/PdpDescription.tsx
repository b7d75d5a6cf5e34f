import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { removeAllHtml } from '@/features/product/model/productRules';
import type { ProductDetail } from '@/features/product/useProduct';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { ProductInfoView } from '../ProductInfoView';
import type { Sku } from '../pageTypes';

interface Props {
  product: ProductDetail;
  selectedSku?: Sku;
  onPressReadMore: () => void;
  onPressBrand: (url: string) => void;
}

export const PdpDescription = memo(function PdpDescription({ product, selectedSku, ...on }: Props) {
  const { content, brand, warranty, warrantyInfo } = product.detail ?? {};
  const preview = removeAllHtml(content);
  return (
    <View style={styles.section}>
      <AppText font="base16PoppinsSemiBold">{translate('detail_product.title_rincian_produk')}</AppText>
      <ProductInfoView
        brand={brand}
        weight={product.weight}
        warranty={warranty}
        warrantyInfo={warrantyInfo}
        volume={selectedSku?.volume}
        onBrandListener={on.onPressBrand}
      />
      {preview ? (
        <AppText testID="txtPdpDescription" font="base13Regular" lineHeight={20} numberOfLines={4}>
          {preview}
        </AppText>
      ) : null}
      <TouchableOsResponsive
        testID="btnPdpDescription"
        role="button"
        hitSlop={theme.space.medium}
        onPress={on.onPressReadMore}
      >
        <AppText font="base14SemiBold" color={Colors.blue500}>
          {translate('detail_product.read_more')}
        </AppText>
      </TouchableOsResponsive>
    </View>
  );
});

const styles = StyleSheet.create({ section: { gap: theme.space.medium, padding: theme.space.large } });
