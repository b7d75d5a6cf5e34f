/*
 * Lists, adds and marks product reviews. Reading is open to anybody, while writing and marking
 * need a member. All three answer through `toProductReview`, which takes the reader as well,
 * because whether a review counts as helpful depends on who looks at it.
 */
import type {
  MutationAddHelpfulProductReviewArgs,
  MutationAddProductReviewArgs,
  QueryAllProductReviewsByProductIdArgs,
} from '../../src/graphql/generated/schema';
import type { Area } from '../http/area';
import { findProduct, orNotFound } from '../shop/catalogue/products';
import type { Member } from '../shop/members';
import { markHelpful, type Review, reviewsOf, writeReview } from '../shop/reviews';
import { optionalMember, requireMember } from '../shop/tokens';
import { connectionOf } from './paging';

/**
 * For a reader who is not signed in, `reader?.id` is undefined and matches no member, so
 * `isHelpful` is false.
 */
const toProductReview = (review: Review, reader: Member | undefined) => ({
  ...review,
  id: String(review.id),
  rating: review.stars,
  isHelpful: review.helpedMemberIds.some((id) => id === reader?.id),
});

export const reviewsArea: Area = {
  resolvers: {
    allProductReviewsByProductId(args: QueryAllProductReviewsByProductIdArgs, context) {
      const reader = optionalMember(context);
      // The filter value carries an underscore: `_4` keeps reviews with 4 stars. No rating keeps
      // them all.
      const matching = reviewsOf(context.shop, orNotFound(findProduct(args.id))).filter(
        ({ stars }) => !args.rating || args.rating === `_${stars}`,
      );
      return connectionOf(matching, args, (review) => toProductReview(review, reader));
    },

    addProductReview({ requestBody: { id, rating, title, review } }: MutationAddProductReviewArgs, context) {
      const member = requireMember(context);
      // The request counts in half stars, so a rating of 8 is stored as 4 stars, and the answer's
      // `rating` is then 4.
      const opinion = { stars: rating / 2, title, content: review };
      return toProductReview(writeReview(context.shop, member, orNotFound(findProduct(id)), opinion), member);
    },

    addHelpfulProductReview({ id }: MutationAddHelpfulProductReviewArgs, context) {
      const member = requireMember(context);
      return toProductReview(markHelpful(context.shop, member, Number(id)), member);
    },
  },
};
