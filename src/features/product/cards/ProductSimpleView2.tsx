/*
 * Draws a small product card: a square picture, sometimes veiled as sold out, then name, variant
 * chips and prices, all inside one touchable. `newPrice` picks between two price layouts, and both
 * go through the same discount helper, which draws nothing when the product has no discount label.
 * The props go whole to the newer layout, since it also needs the card's style and the sale's
 * progress. No state is held here.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { FeatureFlags } from '@/config/FeatureFlags';
import type { EventStockType } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import type { ProductUi } from '../model/ProductUi';
import { discountLabel } from '../model/productRules';
import { cardStyles, NAME_LINE_HEIGHT } from './cardStyles';
import { Image } from './Image';
import { ProductText } from './ProductText';
import { DiscountRow, FinalPrice } from './prices';
import { SaleProgress } from './SaleProgress';
import { VariantChips } from './VariantChips';
import { Veil } from './Veil';

const DEFAULT_WIDTH = 125;
/**
 * Taken off the card's width to get the bar's, so 125 - 18 = 107 by default. It has to follow the
 * border of `cardStyles.frame` and the padding of `cardStyles.info`.
 */
const BORDER_AND_PADDING = 18;

interface Props {
  data: ProductUi;
  /** Its `width` also sizes the progress bar. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** The final price stands above the discount, and there is room for the progress bar. */
  newPrice?: boolean;
  /**
   * Read in the `newPrice` layout only; the older one has no bar.
   */
  useProgressBar?: boolean;
  proggressPercetage?: number | null;
  statusText?: string | null;
  status?: EventStockType | null;
  /**
   * Gets an empty string when the product has no `skuId`.
   */
  onPress?: (skuId: string) => void;
}

export const ProductSimpleView2 = memo(function ProductSimpleView2(props: Props) {
  const { data, style, testID, newPrice, status, onPress } = props;
  return (
    <View testID={testID}>
      <TouchableOsResponsive
        testID={`viewProductSimple${data.id ?? ''}`}
        role="button"
        onPress={() => onPress?.(data.skuId ?? '')}
        style={[cardStyles.frame, style]}
      >
        <View style={cardStyles.square}>
          <Image source={{ uri: data.imageUrl }} style={StyleSheet.absoluteFill} />
          {status === 'SOLD_OUT' && FeatureFlags.home_new && <Veil look="deal" label="TERJUAL HABIS" />}
        </View>
        <View style={cardStyles.info}>
          <Name product={data} />
          <VariantChips variants={data.variants} font="base10PoppinsMedium" />
          {newPrice ? <NewPrices {...props} /> : <OlderPrices product={data} />}
        </View>
      </TouchableOsResponsive>
    </View>
  );
});

function Name({ product: { name, productGroup: group } }: { product: ProductUi }) {
  // A product without its own `name` shows none, even if its group has one. The two-line height
  // goes as well, so the chips move up.
  if (!name) return null;
  if (group) return <ProductText name={group.name ?? ''} code={group.code ?? ''} style={cardStyles.name} />;
  return (
    <AppText
      testID="txtName"
      font="base12PoppinsMedium"
      lineHeight={NAME_LINE_HEIGHT}
      numberOfLines={2}
      style={cardStyles.name}
    >
      {name}
    </AppText>
  );
}

function Discount({ product, badgeFirst }: { product: ProductUi; badgeFirst?: boolean }) {
  const discount = discountLabel(product);
  // The struck normal price is part of the row, so it disappears together with the badge.
  if (!discount) return null;
  return (
    <DiscountRow
      priceNormal={product.priceNormal}
      discount={discount}
      badgeFirst={badgeFirst}
      badgeStyle={styles.badge}
    />
  );
}

/**
 * Being sold out replaces the status text only where there is one: a null `statusText` stays null,
 * and the bar stands without words.
 */
function NewPrices({ data, style, useProgressBar, proggressPercetage, statusText, status }: Props) {
  // `flatten` merges nested styles, the last width winning, and gives undefined for no style. A
  // width of 150 makes a bar of 132; one such as '50%' is no number to subtract from, so the
  // default applies.
  const width = StyleSheet.flatten(style)?.width;
  return (
    <View style={styles.prices}>
      <FinalPrice text={data.priceFinal} font="base14PoppinsBold" />
      <View style={styles.discountPlace}>
        <Discount product={data} />
      </View>
      {useProgressBar && (
        <SaleProgress
          percent={proggressPercetage}
          width={(typeof width === 'number' ? width : DEFAULT_WIDTH) - BORDER_AND_PADDING}
          status={statusText && status === 'SOLD_OUT' ? translate('sold_out') : statusText}
        />
      )}
    </View>
  );
}

function OlderPrices({ product }: { product: ProductUi }) {
  return (
    <View style={styles.prices}>
      <Discount product={product} badgeFirst />
      <FinalPrice text={product.priceFinal} font="base14PoppinsBold" />
    </View>
  );
}

const styles = StyleSheet.create({
  prices: { flexGrow: 1, marginTop: theme.space.xxs },
  // Kept without a discount too, so that the cards of a strip are of one height.
  discountPlace: { flexGrow: 1, minHeight: 28, paddingTop: theme.space.xxxs },
  badge: { borderRadius: 5, backgroundColor: Colors.red10 },
});
