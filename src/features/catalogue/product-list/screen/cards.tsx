import { memo } from 'react';
import { ProductType } from '@/config/ProductType';
import { ProductItemView } from '@/features/product/cards/ProductItemView';
import { ProductView } from '@/features/product/cards/ProductView';
import { type EventEntry, fromProductEventResponseToUi } from '@/features/product/model/converters';
import type { ProductListEntry } from '@/features/product/model/ProductUi';
import type { FilterChoice } from '../context/FilterData';
import { graphqlListTypeOf } from '../context/listTypes';
import type { CardActions } from './useCardActions';

interface CardProps<Product> {
  product: Product;
  type: ProductType;
  actions: CardActions;
}

interface ListCardProps extends CardProps<ProductListEntry> {
  isWatched: boolean;
  isSkuSearch: boolean;
  filterStocks?: readonly FilterChoice[];
}

export const ListCard = memo(function ListCard({
  product,
  type,
  actions,
  isWatched,
  ...card
}: ListCardProps) {
  return (
    <ProductItemView
      {...card}
      data={{ ...product, isWatched }}
      plpType={graphqlListTypeOf(type)}
      onPress={actions.onPress}
      onAddToCartPress={actions.onAddToCartPress}
      onRemindMePress={actions.onRemindMePress}
      onShowInfoStock={actions.onShowInfoStock}
      onWatchlistPress={actions.onWatchlistPress}
    />
  );
});

interface EventCardProps extends CardProps<EventEntry> {
  canBuy: boolean;
}

export const EventCard = memo(function EventCard({ product, type, actions, canBuy }: EventCardProps) {
  return (
    <ProductView
      data={fromProductEventResponseToUi(product, type)}
      type={type}
      enableAddToCart={canBuy}
      isFromPlp
      onPress={() =>
        type === ProductType.FLASH_SALE ? actions.onPressFlashSale(product) : actions.onPress(product.id)
      }
      onAddToCartPress={actions.onAddToCartPress}
      onPressBuyNow={() => actions.onPressBuyNow(product)}
      onRemindMePress={() => actions.onRemindMePress(product)}
    />
  );
});
