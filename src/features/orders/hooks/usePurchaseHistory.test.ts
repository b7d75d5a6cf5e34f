/*
 * Checks how the order list behaves across pages, filters, cache updates and failures. The history
 * hook and the order detail hook are rendered together, so that reading one order can change the
 * list through the cache they share. Each request goes through ask, which waits for the end of
 * loading and returns the codes then held.
 */
import { advance } from '@sandbox/shop/orders/lifecycle';
import { allOrders, createOrder, orderByCode } from '@sandbox/shop/orders/orders';
import { SAMPLE_ORDERS } from '@sandbox/shop/orders/samples';
import { renderHookWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { useOrderDetail } from './useOrderDetail';
import { type OrderQuery, usePurchaseHistory } from './usePurchaseHistory';

const sandbox = setUpSandbox();

async function openHistory() {
  await signIn();
  const onError = jest.fn();
  const { result } = renderHookWithApp(() => ({
    history: usePurchaseHistory({ onError }),
    readOrder: useOrderDetail()[0],
  }));
  async function ask(query: OrderQuery) {
    act(() => result.current.history[0](query));
    await waitFor(() => expect(result.current.history[1].loading).toBe(false));
    return result.current.history[1].data.map(({ code }) => code);
  }
  return { ask, onError, result };
}

// Page 1 holds places 0 to 9 of the original list. The new order pushes the rest down by one, so
// page 2 brings places 9 to 18. Place 9 comes twice and is kept once, which leaves 10 + 9 = 19
// orders. The new order itself is on neither page.
test('pages add up without repeating an order, even when one is placed between them', async () => {
  const { ask } = await openHistory();
  const newestFirst = allOrders(sandbox.shop)
    .map(({ code }) => code)
    .reverse();

  await ask({ page: 1 });
  createOrder(sandbox.shop, orderByCode(sandbox.shop, SAMPLE_ORDERS.direct));

  expect(await ask({ page: 2 })).toEqual(newestFirst.slice(0, 19));
});

test("an order's newer status shows in its place, without another request", async () => {
  const { ask, result } = await openHistory();
  await ask({ page: 1 });
  const codes = await ask({ page: 2 });
  const order = orderByCode(sandbox.shop, SAMPLE_ORDERS.unpaidTransfer);

  // Changes the order in the shop only. The list learns of it when the detail is read, since both
  // answers describe the same cached order.
  advance(order, sandbox.shop.now());
  act(() => result.current.readOrder(order.code));

  const orders = () => result.current.history[1].data;
  await waitFor(() => expect(orders()[0]?.status?.name).toBe('Paid'));
  expect(orders().map(({ code }) => code)).toEqual(codes);
  // Just the two pages asked for above; the new status cost no list request.
  expect(sandbox.calls('AllOrders')).toHaveLength(2);
});

test('a changed filter starts at page 1, an empty answer empties the list, and a failure keeps it', async () => {
  const { ask, onError } = await openHistory();

  // The filter differs from the initial empty one, so page 1 is sent in spite of the 2.
  expect(await ask({ page: 2, typeId: 'DIRECT' })).toEqual([SAMPLE_ORDERS.direct]);

  // Refused once only, so the search further down gets its answer.
  sandbox.faults.add({ call: 'AllOrders', mode: 'refuse', code: 'BUSY', message: 'Sibuk.', times: 1 });
  // Dropping typeId is a change of filter too. Its request fails, and the orders of the previous
  // answer remain.
  expect(await ask({ page: 1 })).toEqual([SAMPLE_ORDERS.direct]);
  expect(onError.mock.calls.map(([, message]) => message)).toEqual(['Sibuk.']);

  expect(await ask({ page: 1, code: 'tidak ada' })).toEqual([]);
  // The body shows the page size that the hook adds to the query.
  expect(sandbox.calls('AllOrders').at(-1)?.body).toEqual({ code: 'tidak ada', page: 1, limit: 10 });
});
