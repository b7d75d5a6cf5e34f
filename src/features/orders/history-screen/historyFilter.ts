import type { OrderQuery } from '@/features/orders/hooks/usePurchaseHistory';
import type { TypeId } from '@/graphql/generated/schema';

/** A member that is absent or empty is not set. */
export interface PurchaseHistoryFilter {
  search?: string;
  status?: string;
  type?: TypeId | '';
  /** YYYY-MM-DD. */
  startDate?: string;
  endDate?: string;
}

export const isFiltering = (filter: PurchaseHistoryFilter) => Object.values(filter).some(Boolean);

export function toOrderQuery(
  { startDate, endDate, search, status, type }: PurchaseHistoryFilter,
  page: number,
): OrderQuery {
  return {
    page,
    ...(startDate && { start: startDate }),
    ...(endDate && { end: endDate }),
    ...(search && { code: search }),
    ...(status && { statusId: status }),
    ...(type && { typeId: type }),
  };
}
