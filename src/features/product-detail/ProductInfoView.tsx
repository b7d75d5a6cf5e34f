/*
 * Lists a product's brand, warranty, weight and packing dimensions as rows of name and value. The
 * brand is handled here, since it may be a link; the other values arrive as finished texts from
 * productFactTexts.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { type ProductFacts, productFactTexts } from './productFacts';

interface Props extends ProductFacts {
  brand?: { name: string; brandPageUrl?: string | null } | null;
  style?: StyleProp<ViewStyle>;
  /**
   * Called with the brand's page address, and just when there is one.
   */
  onBrandListener: (url: string) => void;
}

/**
 * Whatever is not taken out by name here is passed on as the product facts, so a new prop that is
 * not a fact must be destructured too.
 */
export function ProductInfoView({ brand, style, onBrandListener, ...facts }: Props) {
  const texts = productFactTexts(facts);
  // Uses `||` so that an empty name becomes a dash as well as a missing one.
  const brandName = brand?.name || '-';
  // Kept in a constant so that the check for a link also holds inside the press handler, which
  // needs a string.
  const brandUrl = brand?.brandPageUrl;
  return (
    <View style={[styles.box, style]}>
      <Fact name={translate('brand')}>
        {brandUrl ? (
          <Span role="link" color={Colors.blue500} onPress={() => onBrandListener(brandUrl)}>
            {brandName}
          </Span>
        ) : (
          brandName
        )}
      </Fact>
      <Fact name={translate('detail_product.warranty')}>{texts.warranty}</Fact>
      <Fact name={translate('detail_product.weight')}>{texts.weight}</Fact>
      <Fact name={translate('detail_product.packing_dimension')}>{texts.dimensions}</Fact>
    </View>
  );
}

/**
 * The colon is a text of its own between the columns, so it lines up from row to row. Leaving its
 * width aside, a row of 300 splits into 120 and 180; the name stops growing at 150.
 */
function Fact({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <AppText font="base12Regular" color={Colors.black500} style={styles.name}>
        {name}
      </AppText>
      <AppText font="base12Regular">{': '}</AppText>
      <AppText font="base12SemiBold" style={styles.value}>
        {children}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: theme.space.xs,
    padding: theme.space.medium,
    borderRadius: theme.radius.xl,
    backgroundColor: Colors.gray05,
  },
  row: { flexDirection: 'row' },
  name: { flex: 2, maxWidth: 150 },
  value: { flex: 3 },
});
