import { useRef } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { store } from '@/core/store/storeHandle';
import { useCheckRefreshTokenExpired } from '@/features/member/useCheckRefreshTokenExpired';
import type { StockSheetsHandle } from '@/features/stock/StockSheets';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { skuCodeOf } from '../cartRules';
import { useOpenProduct } from '../useOpenProduct';
import { useCartData } from './useCartData';
import { useCartEditing } from './useCartEditing';
import { useCartNotices } from './useCartNotices';
import { useCartSheets } from './useCartSheets';

export function useCartScreen(isPushed: boolean) {
  const navigation = useAppNavigation();
  const notices = useCartNotices();
  const cart = useCartData(notices);
  const editing = useCartEditing(cart, notices);
  const sheets = useCartSheets(cart, notices);
  const stockSheets = useRef<StockSheetsHandle>(null);

  const onInfoStockClick = useLatestCallback((skuCode: string) => {
    const line = cart.lines.find((each) => skuCodeOf(each) === skuCode);
    stockSheets.current?.showStockInfo(skuCode, line?.productSKU);
  });

  useCheckRefreshTokenExpired('KERANJANG', () => {
    // One alert: from a pushed cart when that is on top, else from the tab.
    const isPushedOnTop = store.getState().nav.routes.at(-1)?.routeName === 'SecondaryCartScreen';
    if (isPushed ? !navigation.isFocused() : isPushedOnTop) return;
    notices.alert.current?.showAlert(translate('jwt_expired'), 'error', () => {
      navigation.navigate('BERANDA');
      navigation.navigate('LoginScreen');
    });
  });

  return { cart, editing, sheets, notices, stockSheets, onInfoStockClick, openProduct: useOpenProduct() };
}
