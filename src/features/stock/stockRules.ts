import type { CheckoutStockInfo, StockInfoItem } from '@/features/product/useProductStock';

export const canRemind = ({ type }: StockInfoItem) => type === 'SOLD_OUT' || type === 'RESTOCK';

/** Groups that are left empty stay in the list, so that every group keeps its index. */
export const reminderGroupsOf = (stocks: readonly CheckoutStockInfo[]): CheckoutStockInfo[] =>
  stocks.map((group) => ({ ...group, items: group.items.filter(canRemind) }));
