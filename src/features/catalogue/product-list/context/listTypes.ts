import { ProductType } from '@/config/ProductType';
import type { ProductListType } from '@/graphql/generated/schema';
import { translatePlpType } from './searchData';

const { BEST_BUY, COMING_SOON, DEFAULT, EVENT, FLASH_SALE, RELATED, WHATS_NEW } = ProductType;

export const isEventType = (type: ProductType | undefined) => type === EVENT || type === FLASH_SALE;

/** The server orders these by launch date, so they take no sort. */
export const isLaunchType = (type: ProductType) => type === WHATS_NEW || type === COMING_SOON;

/** The others are headed by their own picture or by their event. */
export const isHeadedByBanners = (type: ProductType) =>
  type === DEFAULT || type === BEST_BUY || type === RELATED;

export function graphqlListTypeOf(type: ProductType): ProductListType | null {
  if (type === BEST_BUY) return 'BEST_BUY';
  return type === RELATED ? 'RELATED_PRODUCT' : translatePlpType(type);
}
