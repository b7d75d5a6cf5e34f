import { SKUS } from './catalogue/products';
import { SAMPLE_MODELS } from './catalogue/samples';

const ordinary = SKUS.filter(
  (sku) => sku.isActive && !sku.isComingSoon && !SAMPLE_MODELS.includes(sku.product.model),
);

/** Varied goods to seed members' lists with. It leaves the samples alone, whose state tests rely on. */
export const ONE_OF_EACH_MODEL = [...new Map(ordinary.map((sku) => [sku.product.model, sku])).values()];
