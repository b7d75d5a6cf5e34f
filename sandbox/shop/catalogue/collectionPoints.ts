/*
 * Works out at which collection points a SKU can be picked up, going by its weight and the online
 * branch's stock.
 */
import { logoUrl } from '../../media/urls';
import { ONLINE_BRANCH } from '../branches';
import type { Shop } from '../shop';
import { isInStock } from './stock';
import type { Sku } from './types';

const MAX_WEIGHT_KG = 10;

const POINTS = [
  { stockBranchId: 'lekas-bekasi', initial: 'BKS', name: 'Lekas Bekasi', leadTime: { min: 1, max: 2 } },
  { stockBranchId: 'lekas-makassar', initial: 'MKS', name: 'Lekas Makassar', leadTime: { min: 7, max: 14 } },
];

/** Counters without stock of their own, which order light goods from the warehouse. */
export function collectionPointsOf(shop: Shop, sku: Sku) {
  // Exactly 10 kg is still accepted; an 11 kg microwave gets no points at all.
  if (sku.product.weightKg > MAX_WEIGHT_KG) return [];
  // Looked up once for all points, as they draw on the same warehouse, so they differ in lead time
  // but not in stock type.
  const stockType = isInStock(shop, sku, [ONLINE_BRANCH]) ? 'PRE_ORDER' : 'SOLD_OUT';
  return POINTS.map((point) => ({
    ...point,
    stockType,
    deliveries: [{ logo: logoUrl(shop, 'Ambil Sendiri') }],
  }));
}
