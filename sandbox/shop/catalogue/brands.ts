/*
 * Turns a fixed list of names into brands whose ids and paths derive from the name.
 */
import { slugOf } from './seed';

const NAMES = [
  'Arunika',
  'Bayuna',
  'Cendrix',
  'Dapurra',
  'Embunia',
  'Fajarro',
  'Gemara',
  'Halimo',
  'Irravo',
  'Jelvita',
  'Kilatek',
  'Lenzara',
  'Mentario',
  'Nusavo',
  'Ombakka',
  'Pijarra',
  'Rimbara',
  'Sejuko',
  'Tirtava',
  'Undara',
  'Vistana',
  'Wangsaro',
] as const;

export type BrandName = (typeof NAMES)[number];

export interface Brand {
  id: string;
  legacyId: number;
  name: BrandName;
  path: string;
}

/**
 * The legacy id follows the position in NAMES: "Arunika" gets 101 and "Cendrix" 103. Add names at
 * the end, or later brands change their ids. Calls return new objects, so compare brands by id.
 */
export const brandNamed = (name: BrandName): Brand => ({
  id: `brand-${slugOf(name)}`,
  legacyId: 101 + NAMES.indexOf(name),
  name,
  path: slugOf(name),
});

export const BRANDS: readonly Brand[] = NAMES.map(brandNamed);
