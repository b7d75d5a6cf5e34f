import type {
  AllProductReviewsByProductIdQuery,
  ProductDetailFragment,
} from '@/graphql/generated/operations';
import type { Rating } from '@/graphql/generated/schema';

export type Review = AllProductReviewsByProductIdQuery['allProductReviewsByProductId']['edges'][number];
export type ReviewSummary = NonNullable<ProductDetailFragment['reviewSummary']>;
export type ReviewCount = Partial<ReviewSummary['reviewCount']> | null | undefined;

export const STAR_PLACES = [1, 2, 3, 4, 5] as const;

export const RATINGS_BEST_FIRST = ([5, 4, 3, 2, 1] as const).map((stars) => ({
  stars,
  rating: `_${stars}` as const,
}));

/** How many reviews a filter covers; without a filter, all of them. */
export function getRatingCount(rating: Rating | undefined, reviewCount: ReviewCount): number {
  return RATINGS_BEST_FIRST.filter((each) => !rating || each.rating === rating).reduce(
    (sum, { stars }) => sum + (reviewCount?.[`rating${stars}`] ?? 0),
    0,
  );
}

/** One decimal. `toFixed` alone would round 4.35 down. */
export const formatRating = (average: number) => (Math.round(average * 10) / 10).toFixed(1);

export function starAt(place: number, value: number) {
  const rest = value - (place - 1);
  if (rest >= 1) return 'activeStar';
  return rest > 0 ? 'halfStar' : 'disableStar';
}

const ELLIPSIS = '...';

/** The start of a text that is over the limit, or nothing when it fits. An emoji is never cut in half. */
export function foldText(text: string, limit: number): string | undefined {
  const characters = Array.from(text);
  if (characters.length <= limit) return undefined;
  return characters.slice(0, limit - ELLIPSIS.length).join('') + ELLIPSIS;
}

export const isValidReportText = (text: string) => text.length > 3 && text.length < 30;
