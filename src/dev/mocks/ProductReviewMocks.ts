import type { ProductReview } from '@/graphql/generated/schema';

const CONTENT =
  'Barang sampai dengan cepat dan terkemas rapi, bahannya tebal, jahitannya kuat, dan warnanya sama persis seperti pada fotonya';

const review = (changes?: Partial<ProductReview>): ProductReview => ({
  id: '1',
  title: 'Produk Mantul',
  content: CONTENT,
  reviewerName: 'Rina Wulandari',
  createdAt: 1642755532,
  rating: 1,
  helpfulTotal: 12,
  isHelpful: true,
  ...changes,
});

const listed = {
  productReviewHelpful: review(),
  productReviewNotHelpful: review({ isHelpful: false }),
  productReviewEmptyHelpful: review({ helpfulTotal: 0, isHelpful: false }),
  productReviewRating1: review({ rating: 1 }),
  productReviewRating2: review({ rating: 2 }),
  productReviewRating3: review({ rating: 3 }),
  productReviewRating4: review({ rating: 4 }),
  productReviewRating5: review({ rating: 5 }),
};

export const ProductReviewMocks = {
  ...listed,
  productReviewLongContent: review({ content: `${CONTENT}. ${CONTENT}.` }),
  listAllProductReview: Object.values(listed).map((entry, index) => ({ ...entry, id: String(index + 1) })),
};
