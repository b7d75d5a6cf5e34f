import type { TabName } from '@/navigation/routes';
import { type ScreenLoader, standIn } from './ScreenLoader';

export const TAB_SCREENS: Record<TabName, ScreenLoader> = {
  BERANDA: () => require('@/features/home/home-screen/BerandaScreen').BerandaScreen,
  KATEGORI: standIn,
  KERANJANG: () => require('@/features/cart/cart-screen/KeranjangScreen').KeranjangScreen,
  AKUN: standIn,
};
