/*
 * Keeps a shop's requests to be emailed about a SKU's stock at a branch, and refuses requests that
 * would add nothing.
 */
import { type Branch, findBranch } from '../branches';
import { invalid } from '../ShopError';
import { defineState, type Shop } from '../shop';
import type { Sku } from './types';

export const stockReminders = defineState((): { skuId: string; branchId: string; email: string }[] => []);

/**
 * Emails are compared exactly, so a different letter case counts as another address.
 */
export const isReminded = (shop: Shop, sku: Sku, branch: Branch, email: string | undefined) =>
  stockReminders(shop).some(
    (each) => each.skuId === sku.id && each.branchId === branch.id && each.email === email,
  );

export function addReminders(shop: Shop, sku: Sku, branchIds: string[], email: string): void {
  if (!/^\S+@\S+\.\S+$/.test(email)) throw invalid('Format email salah.');
  const branches = branchIds.flatMap((id) => findBranch(id) ?? []);
  if (branches.length === 0) throw invalid('Pilih minimal satu cabang.');
  // Branches already registered are skipped; it fails only when none is left.
  const added = branches.filter((branch) => !isReminded(shop, sku, branch, email));
  if (added.length === 0) throw invalid('Email sudah terdaftar untuk produk ini.');
  stockReminders(shop).push(...added.map((branch) => ({ skuId: sku.id, branchId: branch.id, email })));
}
