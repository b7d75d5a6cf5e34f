/*
 * Exercises two order hooks against the sandbox shop: the short order detail, and the warranty
 * card download with its queue. Both tests act first and then wait, since the answers arrive
 * asynchronously.
 */
import { orderByCode } from '@sandbox/shop/orders/orders';
import { SAMPLE_ORDERS } from '@sandbox/shop/orders/samples';
import { renderHookWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, configure, waitFor } from '@testing-library/react-native';
import { useDownloadWarranty } from './useDownloadLinks';
import { useOrderDetailHistory } from './useOrderDetail';

// Gives waitFor up to ten seconds, as two downloads run one after the other.
configure({ asyncUtilTimeout: 10_000 });
const sandbox = setUpSandbox();

test('the short detail is asked for only with a code', async () => {
  await signIn();
  const { result } = renderHookWithApp(() => useOrderDetailHistory());

  // An empty code sends nothing, so loading stays false right after the call.
  act(() => result.current[0](''));
  expect(result.current[1].isLoadingOrderDetailHistory).toBe(false);
  act(() => result.current[0](SAMPLE_ORDERS.pickupReady));

  await waitFor(() =>
    expect(result.current[1].orderDetailHistory?.detail?.pickupInformation?.name).toBe(
      'Torvak Jakarta Pusat',
    ),
  );
});

test('two warranty cards asked for at once both arrive, each once, even if the customer has left', async () => {
  await signIn();
  const onSuccess = jest.fn();
  const { result, unmount } = renderHookWithApp(() => useDownloadWarranty({ onSuccess }));

  const codes = [SAMPLE_ORDERS.codCompleted, SAMPLE_ORDERS.completed];
  // Makes four requests for two files. The second pair matches files still awaited and is dropped,
  // while the second file waits for the first to end, which is why the links arrive in the order
  // of the codes.
  for (const code of [...codes, ...codes]) {
    act(() => result.current({ invoiceId: orderByCode(sandbox.shop, code).legacyId }));
  }
  // Unmounts before the links are in; the queue lives outside the component and still calls
  // onSuccess.
  unmount();

  await waitFor(() =>
    expect(onSuccess.mock.calls).toEqual(codes.map((code) => [expect.stringContaining(code)])),
  );
  expect(sandbox.calls('GET */invoice-warranty-download/*')).toHaveLength(codes.length);
});
