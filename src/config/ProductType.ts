/** The modes of the product list. The values are shown as titles and travel as route parameters. */
export const ProductType = {
  DEFAULT: 'DEFAULT',
  WHATS_NEW: 'Whats New',
  JUST_ARRIVED: 'Just Arrived',
  COMING_SOON: 'Coming Soon',
  FLASH_SALE: 'Flash Sale',
  EVENT: 'EVENT',
  BEST_BUY: 'Best Buy',
  RELATED: 'Related Products',
} as const;

export type ProductType = (typeof ProductType)[keyof typeof ProductType];
