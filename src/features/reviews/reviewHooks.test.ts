import { requireSku } from '@sandbox/shop/catalogue/products';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { renderHookWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { useAddProductHelpful } from './useAddProductHelpful';
import { useProductReview } from './useProductReview';

const sandbox = setUpSandbox();
const productId = requireSku(SAMPLE_SKUS.plain).product.id;

function renderTwoLists() {
  const { result } = renderHookWithApp(() => ({
    below: useProductReview(),
    above: useProductReview(),
    mark: useAddProductHelpful(),
  }));
  async function load(name: 'below' | 'above', request: { rating?: '_2'; page?: number } = {}) {
    act(() => result.current[name][0]({ productId, ...request }));
    await waitFor(() => expect(result.current[name][1].isLoadingProductReviews).toBe(false));
  }
  const reviews = (name: 'below' | 'above') => result.current[name][1].productReviews;
  return { result, load, reviews };
}

test('a list keeps its own pages and filter, and is absent after a failure', async () => {
  const { load, reviews } = renderTwoLists();
  await load('below');
  await load('below', { page: 2 });
  await load('above', { rating: '_2' });
  expect(reviews('below')).toHaveLength(20);
  expect(reviews('above')?.map(({ rating }) => rating)).toEqual([2, 2]);

  sandbox.faults.add({ call: 'allProductReviewsByProductId', mode: 'refuse' });
  await load('below');
  expect(reviews('below')).toBeUndefined();
});

test('a helpful mark is sent once and shows in every list that holds the review', async () => {
  await signIn();
  const { result, load, reviews } = renderTwoLists();
  await load('below');
  await load('below', { page: 2 });
  await load('above', { rating: '_2' });
  const { id = '', helpfulTotal = 0 } = reviews('above')?.[1] ?? {};
  const marked = expect.objectContaining({ id, isHelpful: true, helpfulTotal: helpfulTotal + 1 });

  act(() => {
    result.current.mark(id);
    result.current.mark(id);
  });
  await waitFor(() => expect(reviews('above')).toContainEqual(marked));
  expect(reviews('below')).toContainEqual(marked);
  expect(reviews('below')).toHaveLength(20);

  act(() => result.current.mark(id));
  await load('above');
  expect(sandbox.calls('addHelpfulProductReview')).toHaveLength(1);
});
