import { renderHookWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import type { ShownProduct } from '../product-screen/useShownProduct';
import { useFlashSale } from './useFlashSale';

const sandbox = setUpSandbox();

test('the end of a sale waits for the answer to a purchase that began before it', async () => {
  await signIn();
  const shown = {
    product: { name: 'Ketel', variants: [], event: { eventId: 'sale', stockPercent: 10 } },
    sku: { id: 'SKU' },
    entry: { discountPrice: 100_000 },
  } as unknown as ShownProduct;
  const { result } = renderHookWithApp(() =>
    useFlashSale(shown, { toast: { current: null }, dialog: { current: null } }),
  );
  const release = sandbox.faults.add({ call: 'ValidateCheckoutSpecialEvent', mode: 'hold' });
  act(() => result.current.buy());
  act(() => result.current.onTimerEnd());
  expect(result.current.status).toBeUndefined();
  release();
  await waitFor(() => expect(result.current.status).toBe('end'));
});
