import type { ProductKind } from '../../media/productKinds';
import type { Brand, BrandName } from './brands';
import type { Category } from './categories';
import type { Color, ColorCode } from './colors';

export interface VariantValue {
  label: string;
  value: string;
}

/** Pieces at the start, by the branch's public initial. */
export type StockPlan = { elsewhere: number } & Record<string, number>;

/** What may differ between the colours of one product. */
export interface SkuTraits {
  isActive: boolean;
  isComingSoon: boolean;
  hasPicture: boolean;
  discountPercent: number;
  /** Ends the discount that many seconds after the shop was seeded. */
  promo: { name: string; seconds: number } | null;
  hasTradePrices: boolean;
  /** Null for an assortment that varies from branch to branch. */
  stock: StockPlan | null;
  /** When the empty branches expect goods again. */
  restockInDays: number | null;
}

/** A model as it is written down; `products.ts` builds products and SKUs from it. */
export interface Model {
  /** Four letters. A SKU code adds the choice's number and the colour's code. */
  code: string;
  /** The maker's own code, which the app writes after the name. Few models have one. */
  groupCode?: string;
  kind: ProductKind;
  category: string;
  brand: BrandName;
  name: string;
  price: number;
  weightKg: number;
  colors: ColorCode[];
  features: string[];
  /** The labels of up to two variant levels, and the combinations that exist. Each costs more than the last. */
  variants?: { labels: string[]; choices: string[][] };
  ageInDays?: number;
  traits?: Partial<SkuTraits>;
  traitsByColor?: Partial<Record<ColorCode, Partial<SkuTraits>>>;
}

/** One choice of a model's variants. Its SKUs are its colours. */
export interface Product {
  id: string;
  name: string;
  model: Model;
  brand: Brand;
  category: Category;
  variantValues: VariantValue[];
  weightKg: number;
  ageInDays: number;
  isBestSeller: boolean;
  skus: Sku[];
}

export interface Sku extends SkuTraits {
  id: string;
  /** The REST API's `IDItem`. */
  legacyId: number;
  slug: string;
  product: Product;
  color: Color;
  normalPrice: number;
}
