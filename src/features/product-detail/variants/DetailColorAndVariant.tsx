/*
 * Shows a product page's colour row and, when the product has variants on offer, a summary, a link
 * to all variants and chips naming the current combination. The variant tree and the SKU list are
 * separate inputs: the tree supplies titles, summary and value chips, while the SKUs supply the
 * colours. Presses are handed to the parent, which owns the selection and passes it back as skuId.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Line } from '@/components/layout/separators';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import type { Sku } from '../pageTypes';
import { ValueChips } from './chips';
import { DetailColorView } from './DetailColorView';
import { colorChipsOf, optionsOf, type Variants, variantPairsOf, variantSummaryOf } from './variantTree';

interface Props {
  skus: readonly Sku[];
  /**
   * Looked up both in `skus` and in the variant tree. If the tree lacks it, the value chips show
   * no more than the colour name.
   */
  skuId: string;
  variants: Variants;
  /** Offers the page's own colour and nothing else, as a flash sale does. */
  hideAllColorOrVariant: boolean;
  /**
   * Hides the variant summary, link and value chips, but leaves the colour row in place.
   */
  productInactive: boolean;
  onPress: (sku: Sku) => void;
  onPressShowAllVariant: () => void;
}

export const DetailColorAndVariant = memo(function DetailColorAndVariant(props: Props) {
  const { skus, skuId, hideAllColorOrVariant } = props;
  // Emptying the options here switches off every variant part below at once, as they all depend on
  // offersVariants.
  const options = hideAllColorOrVariant ? [] : optionsOf(props.variants);
  const offersVariants = options.length > 0 && !props.productInactive;
  // Serves two ends: it is the whole colour row when other choices are hidden, and its first entry
  // names the colour in the value chips. It is empty when no SKU matches, hence the optional
  // access there.
  const own = skus.filter(({ id }) => id === skuId);
  // Used when variants are not offered. An inactive product that has options still gets the
  // translated title; one without options, or with them hidden, gets the fixed text.
  const colorTitle = options.length > 0 ? translate('detail_product.select_color') : 'Pilihan Warna';

  return (
    <View testID="viewColorAndVariant" style={styles.section}>
      <Line padding={theme.space.large} />
      <View style={[styles.inset, styles.titleRow]}>
        <AppText testID="txtVariant" color={Colors.black500} style={styles.title}>
          {offersVariants ? 'Pilih Varian : ' : colorTitle}
          {offersVariants && (
            <Span face="OpenSansSemiBold" color={Colors.black700}>
              {variantSummaryOf(options, skuId)}
            </Span>
          )}
        </AppText>
        {offersVariants && (
          <TouchableOsResponsive
            role="button"
            hitSlop={theme.space.medium}
            onPress={props.onPressShowAllVariant}
          >
            <AppText testID="txtShowAllVariant" font="base14SemiBold" color={Colors.blue500}>
              {translate('detail_product.show_variant')}
            </AppText>
          </TouchableOsResponsive>
        )}
      </View>
      <DetailColorView
        testID="viewColorList"
        colors={colorChipsOf(hideAllColorOrVariant ? own : skus, skuId)}
        activeSkuId={skuId}
        onPressItem={props.onPress}
      />
      {offersVariants && (
        <View testID="viewSimplevariant" style={styles.inset}>
          <ValueChips
            texts={[
              own[0]?.color?.name,
              ...variantPairsOf(options, skuId).map(({ label, value }) => `${label} : ${value} `),
            ]}
          />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  section: { gap: theme.space.medium, paddingBottom: theme.space.large },
  inset: { paddingHorizontal: theme.space.large },
  titleRow: { flexDirection: 'row', alignItems: 'flex-start', gap: theme.space.small },
  title: { flex: 1 },
});
