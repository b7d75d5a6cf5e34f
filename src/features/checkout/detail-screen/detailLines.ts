import { sum } from '@/components/utils/sum';
import type { CurrentCartQuery } from '@/graphql/generated/operations';
import type { MemberType } from '@/graphql/generated/schema';
import type { CheckoutDetailLine, StoreOption } from '@/navigation/params/checkout';
import { toServerLines } from '@/state/cart/cart';

export type Cart = Pick<CurrentCartQuery['currentCart'], 'items'>;

export interface DetailLists {
  availableItems: CheckoutDetailLine[];
  unavailableItems: CheckoutDetailLine[];
}

export interface CheckoutDetailData {
  dataList?: DetailLists;
  subtotalPrice: number;
  totalItem: number;
}

/** Splits the cart lines that the option lists into those that it can serve and the others. */
export function translateDataCheckoutDetail(
  option: Pick<StoreOption, 'skuList'>,
  cart: Cart,
  memberType: MemberType,
) {
  const lines = toServerLines(cart.items).flatMap((item): CheckoutDetailLine[] => {
    const entries = option.skuList.filter(({ id }) => id === item.productSKU.id);
    const dataCheckout = entries.find(({ isEnabled }) => isEnabled) ?? entries[0];
    if (!dataCheckout) return [];
    const original = item.productSKU.prices.find((price) => price.memberType === memberType)?.top ?? 0;
    const value = dataCheckout.price ?? 0;
    return [{ ...item, dataCheckout, price: { original, value, total: value * item.quantity } }];
  });
  const availableItems = lines.filter(({ dataCheckout }) => dataCheckout.isEnabled);
  return {
    dataList: {
      availableItems,
      unavailableItems: lines.filter(({ dataCheckout }) => !dataCheckout.isEnabled),
    },
    subtotalPrice: sum(availableItems, ({ price }) => price.total),
    totalItem: sum(availableItems, ({ quantity }) => quantity),
  };
}

export const stockOf = ({ dataCheckout }: CheckoutDetailLine) => dataCheckout.stockValue ?? 0;

const MOST_STOCK_TOLD = 99;

/** @param tellStock words a stock that is small enough to be told */
export function shortageText(stock: number, quantity: number, tellStock: (stock: number) => string): string {
  if (quantity <= stock || stock === MOST_STOCK_TOLD) return '';
  return stock > MOST_STOCK_TOLD ? 'Stok TIdak Cukup' : tellStock(stock);
}

export const discountOf = ({ original, value }: CheckoutDetailLine['price']) =>
  original ? Math.round(((original - value) * 100) / original) : 0;

/** At most the stock, which so tells how many there are. Undefined for a text that the field refuses. */
export function typedQuantity(text: string, stock: number): number | undefined {
  return /^\d*$/.test(text) ? Math.min(Number(text), stock) : undefined;
}
