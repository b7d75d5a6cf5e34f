/*
 * Returns a callback that pushes a product page for a SKU id, stacking a new page even over
 * another product's.
 */
import { useCallback } from 'react';
import { useAppNavigation } from '@/navigation/useAppNavigation';

export function useOpenProduct() {
  const navigation = useAppNavigation();
  return useCallback((idSku: string) => navigation.push('ProductDetailScreen', { idSku }), [navigation]);
}
