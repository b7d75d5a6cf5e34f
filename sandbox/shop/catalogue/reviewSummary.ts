/*
 * Condenses a product's reviews into a total, an average and a count per star.
 */
import { reviewsOf } from '../reviews';
import type { Shop } from '../shop';
import type { Product } from './types';

export function reviewSummaryOf(shop: Shop, product: Product) {
  const stars = reviewsOf(shop, product).map((review) => review.stars);
  const count = (wanted: number) => stars.filter((each) => each === wanted).length;
  const sum = stars.reduce((total, each) => total + each, 0);
  // Without reviews the sum is 0, which skips the division. Stars 4, 5 and 5 give 4.7.
  return {
    total: stars.length,
    rating: sum && Math.round((sum / stars.length) * 10) / 10,
    reviewCount: {
      rating1: count(1),
      rating2: count(2),
      rating3: count(3),
      rating4: count(4),
      rating5: count(5),
    },
  };
}
