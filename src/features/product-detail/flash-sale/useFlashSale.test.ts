import { DEAL_SKUS, dealId, EVENT_KEYS, requireEvent } from '@sandbox/shop/catalogue/events';
import { renderHookWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import type { ShownProduct } from '../product-screen/useShownProduct';
import { useFlashSale } from './useFlashSale';

const sandbox = setUpSandbox();

function renderFlashSale() {
  const shown = {
    product: {
      name: 'Ketel',
      variants: [],
      event: { eventId: dealId(EVENT_KEYS.flashRunning, DEAL_SKUS.open), stockPercent: 10 },
    },
    sku: { id: 'SKU' },
    entry: { discountPrice: 100_000 },
  } as unknown as ShownProduct;
  return renderHookWithApp(() => useFlashSale(shown, { toast: { current: null }, dialog: { current: null } }))
    .result;
}

const call = 'ValidateCheckoutSpecialEvent';

test("a sale ends by the shop's clock, and after the answer to a purchase that began before", async () => {
  await signIn();
  const result = renderFlashSale();
  async function endCountDown(checks: number) {
    act(() => result.current.onTimerEnd());
    await waitFor(() => expect(sandbox.calls(call)).toHaveLength(checks));
    expect(result.current.status).toBeUndefined();
  }
  await endCountDown(1);

  Object.assign(requireEvent(sandbox.shop, EVENT_KEYS.flashRunning).schedule ?? {}, { end: 0 });
  const release = sandbox.faults.add({ call, mode: 'hold', times: 1 });
  act(() => result.current.buy());
  await endCountDown(3);
  release();
  await waitFor(() => expect(result.current.status).toBe('end'));
});

test('a guest, whom the shop may refuse an answer, is told of the end at once', () => {
  const result = renderFlashSale();
  act(() => result.current.onTimerEnd());
  expect(result.current.status).toBe('end');
});
