/*
 * Lays out one product, with its picture on the left and its name, variant, SKU code and weight on
 * the right, above whatever the caller adds as children. It holds no state. Facts that are missing
 * show as a dash, so a line with an incomplete product still draws.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { StackView } from '@/components/layout/StackView';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { NO_IMAGE } from '@/config/constants';
import { VariantView } from '@/features/cart/cart-line/VariantView';
import type { CheckoutDetailLine } from '@/navigation/params/checkout';
import { theme } from '@/theme/theme';

interface Props extends Pick<ViewProps, 'style' | 'testID'> {
  sku: CheckoutDetailLine['productSKU'];
  /**
   * Dims the picture, the texts and the variant; the children keep the look that the caller gave
   * them.
   */
  isGreyed?: boolean;
  /** Stands under the product's facts, beside its picture. */
  children: ReactNode;
}

/**
 * The caller's `style` comes after the row's own and so wins. A missing first image and an empty
 * address both lead to `NO_IMAGE`.
 */
export function LineProduct({ sku, isGreyed, children, style, testID }: Props) {
  // The empty object lets a missing product through, leaving both values undefined. A weight value
  // of 0 is still shown as 0 because of `??`, while an empty unit becomes a dash; with no weight
  // at all the text is "- -".
  const { name, weight } = sku.product ?? {};
  const color = isGreyed ? theme.colors.font.quaternary : theme.colors.font.primary;
  return (
    <View testID={testID} style={[styles.row, style]}>
      <Picture
        testID="imgProduct"
        source={sku.images[0]?.large || NO_IMAGE.large}
        size={75}
        style={[styles.picture, isGreyed && styles.faded]}
      />
      <View style={styles.texts}>
        <AppText
          testID="txtProductName"
          font="base13Regular"
          color={color}
          numberOfLines={2}
          ellipsizeMode="middle"
        >
          {name || '-'}
        </AppText>
        <VariantView dataProductSKU={sku} disable={isGreyed} />
        <StackView direction="row" spacing={theme.space.medium} style={styles.facts}>
          <AppText testID="txtSkuWithCode" font="base10Regular" color={color}>
            {'SKU: '}
            <Span testID="txtSkuCode" face="OpenSansSemiBold">
              {sku.id || '-'}
            </Span>
          </AppText>
          <AppText testID="txtWeightWithUnit" font="base10Regular" color={color}>
            {'Berat: '}
            <Span testID="txtWeight" face="OpenSansSemiBold">
              {`${weight?.value ?? '-'} ${weight?.unit || '-'}`}
            </Span>
          </AppText>
        </StackView>
        {children}
      </View>
    </View>
  );
}

/**
 * `texts` takes the width that the picture leaves, which is what makes a long name wrap and then
 * be cut after two lines. The facts wrap when they do not fit side by side.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.space.medium },
  picture: { borderRadius: theme.radius.large },
  faded: { opacity: 0.5 },
  texts: { flex: 1, gap: theme.space.xxs },
  facts: { flexWrap: 'wrap', rowGap: 0 },
});
