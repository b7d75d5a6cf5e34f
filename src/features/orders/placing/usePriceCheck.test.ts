import { fillCart } from '@sandbox/shop/carts';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { renderHookWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act } from '@testing-library/react-native';
import { usePriceCheck } from './usePriceCheck';

const sandbox = setUpSandbox();
const { plain, discounted } = SAMPLE_SKUS;

it.each([
  ['lets the price shown pass, though the cart was older', plain, 150_000, 140_000, true],
  ["lets a store's own price pass", plain, 155_000, 150_000, true],
  ['refuses a price that was not shown', plain, 140_000, 140_000, false],
  ['refuses goods that have left the cart', discounted, 300_000, 300_000, false],
])('%s', async (_case, id, price, bottom, passes) => {
  await signIn('verified');
  fillCart(sandbox.shop, 'verified', { [plain]: 1 });
  const prices = [{ memberType: 'RETAIL_ONLINE' as const, top: bottom, bottom }];
  const { result } = renderHookWithApp(() => usePriceCheck([{ productSKU: { id, prices }, price }]));
  const refusal = await act(() => result.current());
  expect(refusal === undefined).toBe(passes);
});
