import type { Shop } from '../shop';
import { PRODUCTS, requireSku } from './products';
import { SAMPLE_MODELS, SAMPLE_SKUS } from './samples';
import { roll } from './seed';
import type { Product } from './types';

/** Of the samples only `oneLevel` has a video; of the other goods, about one in five. */
const hasVideo = ({ model }: Product) =>
  SAMPLE_MODELS.includes(model)
    ? model === requireSku(SAMPLE_SKUS.oneLevel).product.model
    : roll(`video ${model.code}`, 5) === 0;

/** The video service's ids are 11 characters long. */
const videoIdOf = ({ model }: Product) => model.code.padEnd(11, '0');

export const findProductByVideoId = (id: string) =>
  PRODUCTS.find((product) => hasVideo(product) && videoIdOf(product) === id);

export function videosAndGuideOf({ origin }: Shop, product: Product) {
  const videoUrls = hasVideo(product) ? [`${origin}/video/embed/${videoIdOf(product)}`] : [];
  return {
    videoUrls,
    displayVideoUrls: videoUrls,
    guideUrl: `${origin}/guides/${encodeURIComponent(product.id)}.pdf`,
  };
}
