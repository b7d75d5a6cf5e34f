import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { AppText } from '@/components/text/AppText';
import { MeasuredText } from '@/components/text/MeasuredText';
import { FeatureFlags } from '@/config/FeatureFlags';
import { device } from '@/platform/device';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import type { ProductVariantTexts } from '../model/ProductUi';
import { fitName } from './cardRules';
import { cardStyles, NAME_LINE_HEIGHT, scaledHeight } from './cardStyles';
import { VariantChips } from './VariantChips';

interface Props {
  name: string;
  code: string;
  style?: StyleProp<ViewStyle>;
  withVariants?: boolean;
  /** Read in the legacy spelling. */
  variants?: ProductVariantTexts | null;
}

/** A product's name and code, fitted into two lines. */
export function ProductText({ name, code, style, withVariants, variants }: Props) {
  const { variant_1: variant1, variant_2: variant2, variant_color: variantColor } = variants ?? {};
  return (
    <View style={[cardStyles.grow, style]}>
      {/* Keyed, so that a reused list row never takes the previous product's lines for its own. */}
      <FittedName key={name} name={name} code={code} />
      {withVariants && FeatureFlags.plp && <VariantChips variants={{ variant1, variant2, variantColor }} />}
    </View>
  );
}

function FittedName({ name, code }: Pick<Props, 'name' | 'code'>) {
  const [lines, setLines] = useState<string[]>();
  const look = {
    testID: 'txtName',
    // Nothing else tells on iOS that the card opens. Android would make a link of its own of it.
    role: device.os === 'ios' ? 'link' : undefined,
    font: FeatureFlags.plp ? 'base12PoppinsMedium' : 'base12Regular',
    lineHeight: NAME_LINE_HEIGHT,
  } as const;

  // An empty text reports no lines, and would keep its shimmer for ever.
  if (lines || !name) {
    return (
      <AppText {...look} color={Colors.black}>
        {fitName(lines ?? [], name, code)}
      </AppText>
    );
  }
  return (
    <View style={[styles.measuring, { height: scaledHeight(2 * NAME_LINE_HEIGHT) }]}>
      <MeasuredText {...look} color={Colors.transparent} onLines={setLines} style={styles.unseen}>
        {name}
      </MeasuredText>
      <ShimmerPlaceholder isInteraction={false} style={styles.bars}>
        <ShimmerView width={150} height={15} />
        <ShimmerView width={100} height={15} />
      </ShimmerPlaceholder>
    </View>
  );
}

const styles = StyleSheet.create({
  measuring: { overflow: 'hidden' },
  // Out of the flow, so that a long name does not stretch its card for one frame.
  unseen: { position: 'absolute', top: 0, left: 0, right: 0 },
  bars: { gap: theme.space.xxs },
});
