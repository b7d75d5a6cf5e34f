/*
 * Maps each tab to a function that requires its screen on demand. The root stack reuses some of
 * these loaders, so such a screen resolves to one component in both places.
 */
import type { TabName } from '@/navigation/routes';
import type { ScreenLoader } from './ScreenLoader';

export const TAB_SCREENS: Record<TabName, ScreenLoader> = {
  BERANDA: () => require('@/features/home/home-screen/BerandaScreen').BerandaScreen,
  // Has no counterpart in the root stack, unlike the other three tabs.
  KATEGORI: () => require('@/features/catalogue/category-screen/KategoriScreen2').KategoriScreen2,
  KERANJANG: () => require('@/features/cart/cart-screen/KeranjangScreen').KeranjangScreen,
  AKUN: () => require('@/features/account/account-tab/AkunSayaScreen').AkunSayaScreen,
};
