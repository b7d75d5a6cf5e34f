/*
 * Draws the full product card: picture with veils, name with variants, prices, branch stock, and
 * one action button below the touchable part. Whether the product is archived is settled first,
 * because that changes the opening id, the veil, the offer and the button together. The sale type
 * then decides on the progress bar and on which button is built. Taps go out through optional
 * callbacks, so a missing one makes its tap do nothing.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { ProductType } from '@/config/ProductType';
import type { AppScreen } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import { Metrics } from '@/theme/Metrics';
import type { ProductUi } from '../model/ProductUi';
import { discountLabel, hasPieces } from '../model/productRules';
import { CornerTag } from './CornerTag';
import { ActionButton, FlashSaleButton } from './cardButtons';
import { archiveId } from './cardRules';
import { cardFrame, cardStyles, scaledHeight } from './cardStyles';
import { Image } from './Image';
import { ProductText } from './ProductText';
import { PriceBlock } from './prices';
import { SaleProgress } from './SaleProgress';
import { StockArea } from './StockArea';
import { Veil } from './Veil';

interface Props {
  data: ProductUi;
  style?: StyleProp<ViewStyle>;
  type?: ProductType;
  /**
   * Only an explicit false takes the button away; null and undefined leave it. The buy-now button
   * of an event product ignores it.
   */
  enableAddToCart?: boolean | null;
  /** An inactive product is shown as such, and opens under its archive id. */
  isSkuSearch?: boolean;
  /** An event product gets the cart button in place of buy-now. */
  isFromPlp?: boolean;
  /**
   * Shows the "show stock" line whatever the stocks are, in place of the reminder line.
   */
  newRemindMe?: boolean;
  onPress?: (skuId: string, appScreen?: AppScreen | null) => void;
  /**
   * Also called by the buy-now button of an event product. `onPressBuyNow` belongs to flash sales.
   */
  onAddToCartPress?: (skuId: string) => void;
  onRemindMePress?: (product: ProductUi) => void;
  onShowInfoStock?: (product: ProductUi) => void;
  onPressBuyNow?: (product: ProductUi) => void;
}

export const ProductView = memo(function ProductView(props: Props) {
  const { data, style, type, isSkuSearch, onPress } = props;
  const { skuId = '', productGroup: group } = data;
  // A missing `isActive` counts as inactive here, but only in a SKU search. Elsewhere such a
  // product keeps its offer and button.
  const isArchived = Boolean(isSkuSearch) && !data.isActive;
  const isSaleSoldOut = type === ProductType.FLASH_SALE && data.event?.stockType === 'SOLD_OUT';
  // An archived product gets no button, and the padded strip around it is left out too.
  const button = isArchived ? undefined : buttonOf(props);

  return (
    <View style={cardStyles.grow}>
      <View style={[cardFrame(), style]}>
        <TouchableOsResponsive
          accessible={false}
          onPress={() => onPress?.(isArchived ? archiveId(skuId) : skuId, data.appScreen)}
          style={cardStyles.grow}
        >
          <View style={cardStyles.square}>
            <Image source={{ uri: data.imageUrl }} style={StyleSheet.absoluteFill} />
            {isSaleSoldOut && <Veil look="flashSale" label="TERJUAL HABIS" />}
            {isArchived && <Veil testID="viewInactive" look="inactive" label={translate('inactive')} />}
            {!isArchived && data.isStockAvailable === false && (
              <Veil testID="viewEmpty" look="dark" label={translate('detail_product.sold')} />
            )}
          </View>
          <View style={cardStyles.info}>
            <ProductText
              name={(group ? group.name : data.name) ?? ''}
              code={group?.code ?? ''}
              withVariants
              variants={data.variants}
              style={[styles.name, { minHeight: scaledHeight(60) }]}
            />
            {!isArchived && <Offer {...props} />}
          </View>
        </TouchableOsResponsive>
        {button && <View style={cardStyles.actions}>{button}</View>}
      </View>
      <CornerTag product={data} cardStyle={style} />
    </View>
  );
});

/**
 * Prices, sale progress and branch stock, for products that are not archived. The bar needs both
 * the flash sale type and the event's data.
 */
function Offer({ data, type, newRemindMe, onShowInfoStock }: Props) {
  const { event, closestStocks = [] } = data;
  // One branch with exactly 0 pieces is enough: stocks of 3 and 0 give the reminder line, 3 and 1
  // give none. A missing count is not taken for 0.
  const remindLine = closestStocks.some(({ stock_item }) => stock_item === 0) ? 'remindMe' : undefined;
  return (
    <>
      <View style={styles.spread}>
        <PriceBlock
          priceFinal={data.priceFinal}
          priceNormal={data.priceNormal}
          discount={discountLabel(data)}
        />
        {type === ProductType.FLASH_SALE && event && (
          <SaleProgress
            percent={event.stockPercent}
            width={Metrics.screenWidth / 2 - 40}
            status={event.stockType === 'SOLD_OUT' ? translate('sold_out') : event.stockTypeText}
          />
        )}
      </View>
      <StockArea
        chips={closestStocks.map((stock) => ({
          key: stock.IDBranch,
          initial: stock.shortName ?? '',
          tone: hasPieces(stock) ? 'inStock' : 'soldOut',
        }))}
        line={newRemindMe ? 'showStock' : remindLine}
        onPress={() => onShowInfoStock?.(data)}
      />
    </>
  );
}

/**
 * The order of the checks is the rule: flash sale first, then event, then the `enableAddToCart`
 * switch, and stock last. Moving the switch above the event check would take buy-now away from
 * event products.
 */
function buttonOf({ data, type, enableAddToCart, isFromPlp, ...handlers }: Props) {
  const addToCart = () => handlers.onAddToCartPress?.(data.skuId ?? '');
  if (type === ProductType.FLASH_SALE) {
    // Without the event's data nothing tells whether the sale is sold out, so no button is
    // offered.
    if (!data.event || enableAddToCart === false) return undefined;
    const isSoldOut = data.event.stockType === 'SOLD_OUT';
    return <FlashSaleButton isSoldOut={isSoldOut} onBuy={() => handlers.onPressBuyNow?.(data)} />;
  }
  if (data.isEvent && !isFromPlp) return <ActionButton action="buyNow" onPress={addToCart} />;
  if (enableAddToCart === false) return undefined;
  if (data.isStockAvailable) return <ActionButton action="addToCart" onPress={addToCart} />;
  // Reached when `isStockAvailable` is false or missing. The picture's dark veil needs an explicit
  // false, so a product with unknown stock has this button without the veil.
  return <ActionButton action="remindMe" onPress={() => handlers.onRemindMePress?.(data)} />;
}

/**
 * `name` comes after the `grow` style inside `ProductText` and overrides it, which leaves the
 * spare height of the card to `spread`.
 */
const styles = StyleSheet.create({
  name: { flexGrow: 0 },
  spread: { flexGrow: 1, justifyContent: 'space-between' },
});
