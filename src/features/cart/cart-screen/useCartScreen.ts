import { useRef } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import type { StockSheetsHandle } from '@/features/stock/StockSheets';
import { skuCodeOf } from '../cartRules';
import { useOpenProduct } from '../useOpenProduct';
import { useCartData } from './useCartData';
import { useCartEditing } from './useCartEditing';
import { useCartNotices } from './useCartNotices';
import { useCartSheets } from './useCartSheets';

export function useCartScreen() {
  const notices = useCartNotices();
  const cart = useCartData(notices);
  const editing = useCartEditing(cart, notices);
  const sheets = useCartSheets(cart, editing, notices);
  const stockSheets = useRef<StockSheetsHandle>(null);

  const onInfoStockClick = useLatestCallback((skuCode: string) => {
    const line = cart.lines.find((each) => skuCodeOf(each) === skuCode);
    stockSheets.current?.showStockInfo(skuCode, line?.productSKU);
  });

  return { cart, editing, sheets, notices, stockSheets, onInfoStockClick, openProduct: useOpenProduct() };
}
