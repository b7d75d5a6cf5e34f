/*
 * Expands the models into products and SKUs once, as the module loads, and looks them up
 * afterwards. A model gives one product per variant choice, and a product one SKU per colour; the
 * two point at each other. Ids and legacy ids derive from positions in the model, so the order of
 * choices, colours and models is part of the data.
 */
import { notFound } from '../ShopError';
import { brandNamed } from './brands';
import { categoryAt } from './categories';
import { colorOf } from './colors';
import { MODELS } from './models';
import { SAMPLE_MODELS } from './samples';
import { roll, slugOf } from './seed';
import type { Model, Product, Sku, SkuTraits } from './types';

/**
 * Search picks TODAY_DEAL at exactly 25 and LIMITED_DEAL from 35, so changing these values moves
 * goods between lists.
 */
const DISCOUNTS = [0, 0, 0, 0, 10, 15, 20, 25, 35];
/**
 * Added per further choice: 4,000,000 becomes 4,800,000, then 5,600,000.
 */
const VARIANT_SURCHARGE = 0.2;
const NEW_FOR_DAYS = 20;

const usualTraits = (model: Model): SkuTraits => ({
  isActive: true,
  isComingSoon: false,
  hasPicture: true,
  discountPercent: DISCOUNTS[roll(`discount ${model.code}`, DISCOUNTS.length)] ?? 0,
  promo: null,
  hasTradePrices: true,
  stock: null,
  restockInDays: null,
});

function buildProducts(model: Model, modelIndex: number): Product[] {
  // The single empty choice gives a model without variants one product; an empty list would give
  // none.
  const { labels, choices } = model.variants ?? { labels: [], choices: [[]] };
  return choices.map((values, choice) => {
    const product: Product = {
      id: `${model.code}0${choice + 1}`,
      name: [model.name, ...values].join(' '),
      model,
      brand: brandNamed(model.brand),
      category: categoryAt(model.category),
      variantValues: labels.map((label, level) => ({ label, value: values[level] ?? '' })),
      weightKg: model.weightKg,
      // Spread over the choices, so that the newest goods are not all of one model.
      ageInDays: model.ageInDays ?? 1 + roll(`${choice} age ${model.code}`, 200),
      isBestSeller: roll(`sales ${model.code}`, 5) === 0,
      skus: [],
    };
    // Later spreads win, so a colour's traits override the model's, and a stock object is replaced
    // whole. For TVVA, at index 17, the second choice in the second colour gets 10000 + 1700 + 10
    // + 1 = 11711. Ten choices or colours is the most that keeps these numbers apart.
    product.skus = model.colors.map((code, shade) => ({
      ...usualTraits(model),
      ...model.traits,
      ...model.traitsByColor?.[code],
      id: product.id + code,
      legacyId: 10_000 + modelIndex * 100 + choice * 10 + shade,
      slug: slugOf(`${product.name} ${colorOf(code).name}`),
      product,
      color: colorOf(code),
      normalPrice: Math.round((model.price * (1 + choice * VARIANT_SURCHARGE)) / 1000) * 1000,
    }));
    return product;
  });
}

/**
 * flatMap passes the index that legacy ids build on, so inserting a model renumbers those after
 * it.
 */
export const PRODUCTS: readonly Product[] = [...SAMPLE_MODELS, ...MODELS].flatMap(buildProducts);

export const SKUS: readonly Sku[] = PRODUCTS.flatMap((product) => product.skus);

const SKUS_BY_ID = new Map(SKUS.map((sku) => [sku.id, sku]));

export const findSku = (id: string) => SKUS_BY_ID.get(id);

export const findSkuByLegacyId = (legacyId: number) => SKUS.find((sku) => sku.legacyId === legacyId);

export const findProduct = (id: string) => PRODUCTS.find((product) => product.id === id);

export function orNotFound<Found>(found: Found | undefined): Found {
  if (!found) throw notFound('Produk tidak ditemukan');
  return found;
}

/** Also takes the "archive_" that the app puts before the code of an inactive SKU. */
export const requireSku = (id: string) => orNotFound(findSku(id.replace(/^archive_/, '')));

/** Every choice of the product's model, itself included. */
export const choicesOf = (product: Product) => PRODUCTS.filter((other) => other.model === product.model);

export const isNew = (sku: Sku) => !sku.isComingSoon && sku.product.ageInDays <= NEW_FOR_DAYS;
