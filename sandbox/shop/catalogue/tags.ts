/*
 * Builds the list of tags from a table that maps a tag's name to the test a SKU must pass.
 */
import { slugOf } from './seed';
import type { Sku } from './types';

interface Tag {
  legacyId: number;
  name: string;
  /** What lists are filtered by. */
  path: string;
  includes(sku: Sku): boolean;
}

const inCategories =
  (...paths: string[]) =>
  (sku: Sku) =>
    paths.some((path) => sku.product.category.trail.includes(path));

/**
 * The order counts, since ids run up from 301: Dapur Impian gets 301 and Diskon Besar 305. An
 * entry put in the middle shifts the ids after it.
 */
const RULES: Record<string, Tag['includes']> = {
  'Dapur Impian': inCategories('dapur'),
  'Kerja dari Rumah': inCategories('laptop-harian', 'periferal', 'office-equipment', 'lampu'),
  'Rumah Sejuk': inCategories('penyejuk-ruangan'),
  'Serba Hemat': (sku) => sku.normalPrice <= 250_000,
  'Diskon Besar': (sku) => sku.discountPercent >= 25,
};

export const TAGS: readonly Tag[] = Object.entries(RULES).map(([name, includes], index) => ({
  legacyId: 301 + index,
  name,
  path: slugOf(name),
  includes,
}));
