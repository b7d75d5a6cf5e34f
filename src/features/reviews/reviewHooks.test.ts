/*
 * Tests the review hooks against a sandbox shop whose calls can be made to fail in chosen ways.
 * The first two tests cover loading lists and marking reviews as helpful. The others cover posting
 * when the answer or the request gets lost, where a review must neither be stored twice nor be
 * reported wrongly.
 */
import { requireSku } from '@sandbox/shop/catalogue/products';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { demoMember } from '@sandbox/shop/members';
import { reviewsOf, writeReview } from '@sandbox/shop/reviews';
import { app, renderHookWithApp, signIn, until } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, waitFor } from '@testing-library/react-native';
import { useInitialApiCall } from '@/app/useInitialApiCall';
import { translate } from '@/i18n/translator';
import { MyReviewActions } from '@/state/product/myReview';
import { useAddProductHelpful } from './useAddProductHelpful';
import { useAddProductReview } from './useAddProductReview';
import { useProductReview } from './useProductReview';

const sandbox = setUpSandbox();
const { product } = requireSku(SAMPLE_SKUS.plain);
const productId = product.id;
/**
 * A second product, so that a review in the same words can exist elsewhere.
 */
const { product: otherProduct } = requireSku(SAMPLE_SKUS.colors);

/**
 * Mounts two lists of the same product at once, like one screen lying above another, together with
 * the hook that marks reviews.
 */
function renderTwoLists() {
  const { result } = renderHookWithApp(() => ({
    below: useProductReview(),
    above: useProductReview(),
    mark: useAddProductHelpful(),
  }));
  // Waits for the loading flag to fall, which happens after a refusal as well, so callers must
  // check the reviews themselves.
  async function load(name: 'below' | 'above', request: { rating?: '_2'; page?: number } = {}) {
    act(() => result.current[name][0]({ productId, ...request }));
    await waitFor(() => expect(result.current[name][1].isLoadingProductReviews).toBe(false));
  }
  const reviews = (name: 'below' | 'above') => result.current[name][1].productReviews;
  return { result, load, reviews };
}

// The filtered load of one list must leave the 20 reviews of the other alone, and a failed reload
// must remove them rather than keep old ones on show.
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

test('a helpful mark is sent once, beside those of others, and shows in every list', async () => {
  await signIn();
  const { result, load, reviews } = renderTwoLists();
  await load('below');
  await load('below', { page: 2 });
  await load('above', { rating: '_2' });
  // The defaults only satisfy the types; the assertions below need two reviews with 2 stars.
  const { id = '', helpfulTotal = 0 } = reviews('above')?.[1] ?? {};
  const otherId = reviews('above')?.[0]?.id ?? '';
  const marked = expect.objectContaining({ id, isHelpful: true, helpfulTotal: helpfulTotal + 1 });

  // Both marks of the same review fall within one act, before any answer can arrive, so the second
  // has to be held back while the first is under way.
  act(() => {
    result.current.mark(id);
    result.current.mark(id);
    result.current.mark(otherId);
  });
  await waitFor(() => expect(reviews('above')).toContainEqual(marked));
  expect(reviews('below')).toContainEqual(marked);
  expect(reviews('below')).toHaveLength(20);

  // By now the first mark has been answered, so this checks that a finished mark is not sent again
  // either. The load that follows gives a repeated request time to appear among the recorded
  // calls.
  act(() => result.current.mark(id));
  await load('above');
  expect(sandbox.calls('addHelpfulProductReview').map(({ body }) => body.id)).toEqual([id, otherId]);
});

const OWN_REVIEWS = '*/products/review';

// Each row names the fault on the post, the state of the member's own reviews and the messages
// heard, one per attempt. With "loseAnswer" the shop stores the review but the reply is lost; with
// "drop" nothing is stored, so a second attempt is needed. In the last row the first attempt
// cannot look the review up, and the second must find it instead of storing another.
test.each([
  ['loseAnswer', 'held', ['']],
  ['drop', 'held', [translate('review.post_missing'), '']],
  ['drop', 'not loaded yet', [translate('review.post_missing'), '']],
  ['loseAnswer', 'out of reach', [translate('review.post_unknown'), '']],
] as const)(
  'a review is posted once after "%s" (those that the member has written are %s)',
  async (mode, ownReviews, expected) => {
    await signIn();
    // An older review in the same words but with 5 stars, where the test posts 4. It must not be
    // taken for the new one.
    const sameWords = { stars: 5, title: 'Pas', content: 'Cepat mendidih' };
    const isLoaded = ownReviews !== 'not loaded yet';
    // When the own reviews are not loaded, the older review belongs to the other product, so the
    // product has to be compared as well as the words.
    const praised = isLoaded ? product : otherProduct;
    writeReview(sandbox.shop, demoMember(sandbox.shop, 'verified'), praised, sameWords);
    if (isLoaded) {
      app.dispatch(MyReviewActions.myReviewRequest({ page: 1 }));
      await until(({ myReview }) => myReview.payload.data.length);
    }
    // Success and error messages share one array, which keeps their order and lets its length tell
    // how many attempts are finished.
    const heard: string[] = [];
    const { result } = renderHookWithApp(() =>
      useAddProductReview({
        productName: product.name,
        onSuccess: (message) => heard.push(message),
        onError: (_code, message) => heard.push(message),
      }),
    );
    // Counted after the older review was written, so the final count rises by exactly the one that
    // is posted.
    const held = reviewsOf(sandbox.shop, product).length;
    sandbox.faults.add({ call: 'addProductReview', mode, times: 1 });
    // Adding a fault returns the function that removes it; in the other rows lift is false.
    const lift = ownReviews === 'out of reach' && sandbox.faults.add({ call: OWN_REVIEWS, mode: 'refuse' });

    for (const [index] of expected.entries()) {
      act(() => result.current[0]({ id: productId, rating: 4, title: 'Pas ', review: 'Cepat mendidih' }));
      await waitFor(() => expect(heard).toHaveLength(index + 1));
      // Lifted once the first message is in, so only the first attempt meets the refusal.
      if (lift) lift();
    }
    expect(heard).toEqual(expected);
    expect(reviewsOf(sandbox.shop, product)).toHaveLength(held + 1);
  },
);

// Here the member does not press again: the return of the app to the foreground must be enough to
// find the stored review and report success.
test('a review whose answer was lost is found again once the connection is back', async () => {
  await signIn();
  const onSuccess = jest.fn();
  const onError = jest.fn();
  // The start-up hook is mounted too, as the test dispatches no request for the own reviews
  // itself.
  const { result } = renderHookWithApp(() => {
    useInitialApiCall();
    return useAddProductReview({ productName: product.name, onSuccess, onError });
  });
  // The own reviews must be in before the refusal is added, or this first load would be refused
  // too.
  await until(({ myReview }) => myReview.payload.data.length);
  sandbox.faults.add({ call: 'addProductReview', mode: 'loseAnswer', times: 1 });
  const lift = sandbox.faults.add({ call: OWN_REVIEWS, mode: 'refuse' });
  act(() => result.current[0]({ id: productId, rating: 4, title: 'Pas', review: 'Cepat mendidih' }));
  await waitFor(() => expect(onError).toHaveBeenCalledWith('', translate('review.post_unknown')));

  lift();
  act(() => phone.setAppState('active'));
  await waitFor(() => expect(onSuccess).toHaveBeenCalled());
  // The earlier "unknown" message stays the only error; finding the review must not raise another.
  expect(onError).toHaveBeenCalledTimes(1);
});
