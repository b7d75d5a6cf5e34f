/*
 * Draws one product card for several kinds of list: the normal one, the watchlist, and the
 * what's-new and coming-soon lists. The card first settles its mode and whether the product is
 * archived; these two decide which of heart, prices, stock chips and button appear. Presses go out
 * through the optional handlers in the props, and the card keeps no state, so a change shows only
 * when new `data` comes in.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/touchables/Touchable';
import type { ProductListStockType, ProductListType } from '@/graphql/generated/schema';
import { formatRupiah } from '@/i18n/money';
import type { ProductListEntry } from '../model/ProductUi';
import { amountToPay } from '../model/productRules';
import { ActionButton, BadgeButton, WatchlistButtons } from './cardButtons';
import { archiveId, isEntryAvailable } from './cardRules';
import { cardFrame, cardStyles } from './cardStyles';
import { ProductItemPicture } from './ProductItemPicture';
import { ProductText } from './ProductText';
import { PriceBlock } from './prices';
import { StockArea, type StockChip } from './StockArea';
import { VariantChips } from './VariantChips';

export const ProductItemViewType = {
  Normal: 'normal',
  Watchlist: 'watchlist',
  Whatsnew: 'whatsnew',
  CommingSoon: 'commingsoon',
} as const;
export type ProductItemViewType = (typeof ProductItemViewType)[keyof typeof ProductItemViewType];

/**
 * A list type that is missing here is no launch list and leaves the mode to `type`.
 */
const LAUNCH_MODES: Partial<Record<ProductListType, ProductItemViewType>> = {
  COMING_SOON: ProductItemViewType.CommingSoon,
  WHATS_NEW: ProductItemViewType.Whatsnew,
};

/**
 * Stock types not named here are drawn as in stock.
 */
const TONES: Partial<Record<ProductListStockType, StockChip['tone']>> = {
  SOLD_OUT: 'soldOut',
  REMANINING: 'fewLeft',
};

interface Props {
  data: ProductListEntry;
  style?: StyleProp<ViewStyle>;
  type?: ProductItemViewType;
  /** The what's-new and coming-soon lists override `type`. */
  plpType?: ProductListType | null;
  /**
   * Only an explicit false removes the buttons; null and a missing value keep them. The launch
   * lists do not look at it.
   */
  enableAddToCart?: boolean | null;
  /** An inactive product is shown as such, and opens under its archive id. */
  isSkuSearch?: boolean;
  /** The stock locations of the list's filter. When there are any, only their chips show. */
  filterStocks?: readonly { id: string }[] | null;
  /**
   * For an archived product this gets the archive id, not the product's own.
   */
  onPress?: (skuId: string) => void;
  onAddToCartPress?: (skuId: string) => void;
  onRemindMePress?: (product: ProductListEntry) => void;
  onShowInfoStock?: (product: ProductListEntry) => void;
  onRemovePress?: (product: ProductListEntry) => void;
  /**
   * `add` is the state wished for: true when the product is not yet watched.
   */
  onWatchlistPress?: (add: boolean, skuId: string) => void;
}

/**
 * `memo` compares props by identity, so a list that passes new handlers or a new style object on
 * each render draws every card again.
 */
export const ProductItemView = memo(function ProductItemView(props: Props) {
  const { data, style, type, plpType, isSkuSearch, onPress, onWatchlistPress } = props;
  const { id, group, price } = data;
  const launchMode = plpType ? LAUNCH_MODES[plpType] : undefined;
  const mode = launchMode ?? type ?? ProductItemViewType.Normal;
  // Outside a SKU search an inactive product is drawn like any other.
  const isArchived = Boolean(isSkuSearch) && !data.isActive;
  // An archived product has no button, and below it loses prices and stock too.
  const button = isArchived ? undefined : buttonOf(mode, props);
  // A missing amount is shown as 0. The discount appears only if the top price differs from this
  // one: 100000 against 80000 shows it, 80000 against 80000 does not.
  const finalPrice = amountToPay(price);
  const toggleWatched = () => onWatchlistPress?.(!data.isWatched, id);

  // The button row lies outside the touchable, so pressing a button does not open the product.
  // `accessible={false}` lets a screen reader reach the heart and the chips one by one instead of
  // the card as a single element.
  return (
    <View style={[cardFrame(), style]}>
      <Touchable
        accessible={false}
        onPress={() => onPress?.(isArchived ? archiveId(id) : id)}
        style={cardStyles.grow}
      >
        <ProductItemPicture
          product={data}
          isArchived={isArchived}
          isLaunchList={launchMode !== undefined}
          onPressHeart={mode === ProductItemViewType.Watchlist ? undefined : toggleWatched}
        />
        <View style={cardStyles.info}>
          <ProductText name={group?.name ?? ''} code={group?.code ?? ''} style={cardStyles.name} />
          <VariantChips variants={data.variants} />
          {!isArchived && (
            <PriceBlock
              priceFinal={formatRupiah(finalPrice ?? 0)}
              priceNormal={formatRupiah(price?.top)}
              discount={price?.top && price.top !== finalPrice ? price.discount : undefined}
            />
          )}
          {!isArchived && !launchMode && <Stocks {...props} />}
        </View>
      </Touchable>
      {button && <View style={cardStyles.actions}>{button}</View>}
    </View>
  );
});

/**
 * The filter narrows the chips but not the line below: if a location outside the filter is sold
 * out, `showStock` still appears.
 */
function Stocks({ data, filterStocks, onShowInfoStock }: Props) {
  // An empty filter list counts as no filter. A filter that matches none of the product's
  // locations leaves no chips.
  const shown = filterStocks?.length
    ? data.stocks.filter(({ stockId }) => filterStocks.some(({ id }) => id === stockId))
    : data.stocks;
  return (
    <StockArea
      chips={shown.map(({ stockId, initial, type }) => ({
        key: stockId,
        initial,
        tone: TONES[type] ?? 'inStock',
      }))}
      line={data.stocks.some(({ type }) => type === 'SOLD_OUT') ? 'showStock' : undefined}
      onPress={() => onShowInfoStock?.(data)}
    />
  );
}

/**
 * Picks the button by mode first and by stock second. The result may be undefined, and the card
 * then leaves out the whole row.
 */
function buttonOf(mode: ProductItemViewType, { data, enableAddToCart, ...handlers }: Props) {
  const isAvailable = isEntryAvailable(data);
  const addToCart = () => handlers.onAddToCartPress?.(data.id);
  const remindMe = () => handlers.onRemindMePress?.(data);

  if (mode === ProductItemViewType.Whatsnew || mode === ProductItemViewType.CommingSoon) {
    // A coming-soon list never sells, even when there is stock, so its button sets a reminder.
    const canBuy = isAvailable && mode === ProductItemViewType.Whatsnew;
    return <BadgeButton canBuy={canBuy} onPress={canBuy ? addToCart : remindMe} />;
  }
  // Stands after the launch lists, which keep their button whatever this flag says.
  if (enableAddToCart === false) return undefined;
  // The watchlist always offers removal, and leaves it to its buttons to treat a product without
  // stock differently.
  if (mode === ProductItemViewType.Watchlist) {
    const remove = () => handlers.onRemovePress?.(data);
    return <WatchlistButtons isAvailable={isAvailable} onRemove={remove} onAddToCart={addToCart} />;
  }
  // In the normal mode a product that is not available offers a reminder in the place of the cart.
  if (isAvailable) return <ActionButton action="addToCart" onPress={addToCart} />;
  return <ActionButton action="remindMe" onPress={remindMe} />;
}
