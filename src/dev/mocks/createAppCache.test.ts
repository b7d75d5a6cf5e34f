import { gql } from '@apollo/client';
import { createAppCache } from './createAppCache';

const query = gql`
  {
    productById(id: "any") { id }
    productBySKUId(skuId: "NONE") { id skus { id } }
    productByLegacyItemId(id: 7) { selectedSku product { id } }
    allProductReviewsByProductId(id: "any", rating: 5, page: 2) { edges { rating } pageInfo { currentPage hasNextPage } }
  }
`;

test('answers from the mocks whatever the arguments, unless a field is replaced', () => {
  const cache = createAppCache({ productById: { read: () => ({ id: 'own' }) } });

  expect(cache.readQuery({ query })).toMatchObject({
    productById: { id: 'own' },
    productBySKUId: { id: 'l3PvZr', skus: [{ id: 'TVAA01BK' }, { id: 'TVAA01RE' }, { id: 'TVAA01KQ' }] },
    productByLegacyItemId: { selectedSku: 1, product: { id: 'l3PvZr' } },
    allProductReviewsByProductId: {
      edges: [1, 1, 1, 1, 2, 3, 4, 5].map((rating) => ({ rating })),
      pageInfo: { currentPage: 1, hasNextPage: true },
    },
  });
});
