/*
 * Runs the history screen's hook against the sandbox shop while one call is refused, and checks
 * that whatever was lost can be asked for again. Each test signs in, adds its fault, waits until
 * the failure shows, and lifts the fault before repeating the request.
 */
import { renderHookWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { usePurchaseHistoryScreen } from './usePurchaseHistoryScreen';

const sandbox = setUpSandbox();

test('opening the status filter asks again for statuses that were lost', async () => {
  await signIn();
  const lift = sandbox.faults.add({
    call: 'AllOrderStatusList',
    mode: 'refuse',
    code: 'BUSY',
    message: 'Sibuk',
  });
  const { result } = renderHookWithApp(usePurchaseHistoryScreen);
  await waitFor(() => expect(result.current.statusSheet.failure?.message).toBe('Sibuk'));
  expect(result.current.statusSheet.data).toBeUndefined();

  lift();
  act(() => result.current.bar.onPressStatusFilter());
  await waitFor(() => expect(result.current.statusSheet.data?.length).toBeGreaterThan(0));
});

test('a lost page leaves the orders held, and can be asked for again', async () => {
  await signIn();
  const { result } = renderHookWithApp(usePurchaseHistoryScreen);
  // Placeholder rows are numbers, so an object in the first row proves that the orders of page 1
  // have arrived. The fault must come after that, or it would hit page 1.
  await waitFor(() => expect(result.current.rows[0]).toBeInstanceOf(Object));
  const lift = sandbox.faults.add({ call: 'AllOrders', mode: 'refuse', code: 'BUSY' });
  act(() => result.current.loadMore());
  await waitFor(() => expect(result.current.failure).toBeDefined());
  expect(result.current.rows).toHaveLength(10);

  lift();
  // The retry sends page 2 again, and its 10 orders join the 10 held.
  act(() => result.current.failure?.onRetry());
  await waitFor(() => expect(result.current.rows).toHaveLength(20));
});
