import type { SavedCartItem } from '@/state/cart/savedCart';

export type CartRoutes = {
  KERANJANG: undefined;
  KeranjangScreen: undefined;
  SecondaryCartScreen: undefined;
  BadgeScreen: undefined;
  SavedCartScreen: undefined;
  DetailSavedCartScreen: {
    id: number | string;
    cartName: string;
    date: string;
    products: readonly SavedCartItem[];
  };
  /** The account tab passes the callback; the screen does not use it. */
  WatchListScreen: { onPressBackToHome?: () => void } | undefined;
};
