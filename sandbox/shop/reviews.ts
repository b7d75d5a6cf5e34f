/*
 * Keeps the product reviews of each shop, seeded with invented ones on first use. `writeReview`
 * and `markHelpful` change that same list in place, so `reviewsBy` and `reviewsOf` see the result
 * at once. The list stays newest first: the seed sorts it, and new reviews are put at the front.
 */
import { ONE_OF_EACH_MODEL } from './assortment';
import { requireSku } from './catalogue/products';
import { SAMPLE_SKUS } from './catalogue/samples';
import { DAY, roll, seededAt } from './catalogue/seed';
import type { Product, Sku } from './catalogue/types';
import { demoMember, type Member } from './members';
import { OPINIONS, REVIEWERS } from './opinions';
import { notFound, ShopError } from './ShopError';
import { defineState, type Shop } from './shop';

export interface Review {
  id: number;
  /** Absent for the invented customers who have no account here. */
  memberId?: number;
  reviewerName: string;
  sku: Sku;
  /** 1 to 5. */
  stars: number;
  title: string;
  content: string;
  /**
   * Seeded reviews start with a total of their own, so this can exceed the length of
   * `helpedMemberIds`.
   */
  helpfulTotal: number;
  /** The members among those who found it helpful. */
  helpedMemberIds: number[];
  /** Unix seconds. */
  createdAt: number;
}

/** Newest first. The plain sample has three pages of them, and the regular member has written more than one. */
const reviews = defineState((shop): Review[] => {
  const seeded: Review[] = [];
  // `turn` picks the opinion and the reviewer, each wrapping round its own list. A given member
  // replaces the invented reviewer.
  function seed(sku: Sku, turn: number, daysAgo: number, member?: Member) {
    const opinion = OPINIONS[turn % OPINIONS.length];
    if (!opinion) return;
    seeded.push({
      ...opinion,
      id: seeded.length + 1,
      memberId: member?.id,
      reviewerName: member?.name ?? REVIEWERS[turn % REVIEWERS.length] ?? '',
      sku,
      helpfulTotal: roll(`helpful ${turn} ${sku.id}`, 12),
      helpedMemberIds: [],
      createdAt: seededAt(shop) - daysAgo * DAY,
    });
  }
  // Spaces the reviews five days apart, from two days ago: 23 of them reach back 2 + 22 * 5 = 112
  // days.
  function seedSeveral(sku: Sku, count: number, firstTurn = 0) {
    for (let index = 0; index < count; index++) seed(sku, firstTurn + index, 2 + index * 5);
  }

  for (const [index, sku] of ONE_OF_EACH_MODEL.entries()) {
    // The demo member reviews the first twelve models, 9, 18 and so on up to 108 days ago.
    if (index < 12) seed(sku, index, (index + 1) * 9, demoMember(shop, 'verified'));
    seedSeveral(sku, roll(`reviews ${sku.id}`, 7), index + 1);
  }
  seedSeveral(requireSku(SAMPLE_SKUS.plain), 23);
  seedSeveral(requireSku(SAMPLE_SKUS.oneLevel), 3);
  // Needed because the reviews were made SKU by SKU, not by date. The ids keep the order of
  // making, so they say nothing about age.
  return seeded.sort((one, other) => other.createdAt - one.createdAt);
});

export const reviewsBy = (shop: Shop, member: Member) =>
  reviews(shop).filter((review) => review.memberId === member.id);

/**
 * Compares the product object itself, so reviews of all its SKUs count.
 */
export const reviewsOf = (shop: Shop, product: Product) =>
  reviews(shop).filter(({ sku }) => sku.product === product);

type Opinion = Pick<Review, 'stars' | 'title' | 'content'>;

/**
 * The review is filed under the product's first SKU; a product without one is refused like an
 * invalid opinion.
 */
export function writeReview(shop: Shop, member: Member, product: Product, opinion: Opinion): Review {
  const [sku] = product.skus;
  const { stars, title, content } = opinion;
  const isRated = Number.isInteger(stars) && stars >= 1 && stars <= 5;
  if (!sku || !isRated || !title || title.length > 50 || !content || content.length > 500) {
    throw new ShopError('LEGACY_VALIDATION', 'Ulasan tidak valid');
  }
  // The spread comes first, so that fields such as the id and the member cannot be overridden by
  // the opinion.
  const review = {
    ...opinion,
    id: reviews(shop).length + 1,
    memberId: member.id,
    reviewerName: member.name,
    sku,
    helpfulTotal: 0,
    helpedMemberIds: [],
    createdAt: shop.now(),
  };
  reviews(shop).unshift(review);
  return review;
}

/** A member counts once, however often the mark is sent. */
export function markHelpful(shop: Shop, member: Member, reviewId: number): Review {
  const review = reviews(shop).find(({ id }) => id === reviewId);
  if (!review) throw notFound('Ulasan tidak ditemukan');
  if (!review.helpedMemberIds.includes(member.id)) {
    review.helpedMemberIds.push(member.id);
    review.helpfulTotal += 1;
  }
  return review;
}
