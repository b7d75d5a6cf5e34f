/*
 * Draws a SKU's variants as a wrapping row of small chips, taking the texts from the SKU record
 * or, without one, from the caller's list.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import type { CartMirrorLine } from '@/state/cart/cart';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { variantChips } from './variantChips';

interface Props {
  dataProductSKU?: CartMirrorLine['productSKU'] | null;
  /** The chips' texts, when there is no SKU record. */
  data?: readonly string[];
  disable?: boolean;
}

export function VariantView({ dataProductSKU, data, disable }: Props) {
  // A SKU record wins over data even when it yields no chips. Repeated texts are dropped when
  // drawing, because each text is also its chip's React key and keys must differ.
  const chips = dataProductSKU ? variantChips(dataProductSKU) : data;
  // Only a missing list ends here; an empty one still draws the row.
  if (!chips) return null;
  const color = disable ? theme.colors.font.quaternary : theme.colors.font.secondary;
  return (
    <View testID="viewVariant" style={[styles.row, disable && styles.greyed]}>
      {[...new Set(chips)].map((text) => (
        <View key={text} style={styles.chip}>
          <AppText testID={`txtVariant${text}`} font="base10Regular" color={color} numberOfLines={1}>
            {text}
          </AppText>
        </View>
      ))}
    </View>
  );
}

/**
 * flexShrink lets a chip wider than the row narrow, so its single line of text is cut short and
 * does not overflow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.space.xxs },
  greyed: { opacity: 0.6 },
  chip: {
    flexShrink: 1,
    paddingHorizontal: theme.space.xs,
    paddingVertical: theme.space.xxxs,
    borderRadius: theme.radius.medium,
    backgroundColor: Colors.black30,
  },
});
