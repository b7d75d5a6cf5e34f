import { type FieldPolicy, InMemoryCache } from '@apollo/client';
import { BranchMocks } from './BranchMocks';
import { ProductMocks } from './ProductMocks';
import { ProductReviewMocks } from './ProductReviewMocks';

const always = (answer: object): FieldPolicy => ({ read: () => answer });

const firstPage = (edges: object[], hasNextPage: boolean) =>
  always({ edges, pageInfo: { currentPage: 1, hasNextPage } });

/** A cache that answers the product page, the member and the branches from mock data, whatever is asked. */
export function createAppCache(extraFields: Record<string, FieldPolicy> = {}): InMemoryCache {
  const { product, listProductList } = ProductMocks;
  const questions = ([1, 2, 3, 4, 5, 6] as const).map((number) => ProductMocks[`productFAQ${number}`]);
  const fields = {
    currentAuthenticatedMember: always({
      email: 'EE',
      id: '123',
      memberType: 'RETAIL_ONLINE',
      name: '123',
      telephone: '123',
    }),
    productById: always(product),
    productBySKUId: always(product),
    productByLegacyItemId: always({ id: 1, selectedSku: 1, product }),
    allRelatedProductsBySKUId: firstPage(listProductList, true),
    allPopularProductsBySKUId: firstPage(listProductList, true),
    allLegacyBranches: always({ edges: BranchMocks.allBranch }),
    allProductReviewsByProductId: firstPage(ProductReviewMocks.listAllProductReview, true),
    allProductFAQsByProductId: firstPage(questions, false),
    ...extraFields,
  };
  return new InMemoryCache({ typePolicies: { Query: { fields } } });
}
