import { allOrders, createOrder, orderByCode } from '@sandbox/shop/orders/orders';
import { SAMPLE_ORDERS } from '@sandbox/shop/orders/samples';
import { renderHookWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { type OrderQuery, usePurchaseHistory } from './usePurchaseHistory';

const sandbox = setUpSandbox();

async function openHistory() {
  await signIn();
  const onError = jest.fn();
  const { result } = renderHookWithApp(() => usePurchaseHistory({ onError }));
  async function ask(query: OrderQuery) {
    act(() => result.current[0](query));
    await waitFor(() => expect(result.current[1].loading).toBe(false));
    return result.current[1].data.map(({ code }) => code);
  }
  return { ask, onError };
}

test('pages add up without repeating an order, even when one is placed between them', async () => {
  const { ask } = await openHistory();
  const newestFirst = allOrders(sandbox.shop)
    .map(({ code }) => code)
    .reverse();

  await ask({ page: 1 });
  createOrder(sandbox.shop, orderByCode(sandbox.shop, SAMPLE_ORDERS.direct));

  expect(await ask({ page: 2 })).toEqual(newestFirst.slice(0, 19));
});

test('a changed filter starts at page 1, an empty answer empties the list, and a failure keeps it', async () => {
  const { ask, onError } = await openHistory();

  expect(await ask({ page: 2, typeId: 'DIRECT' })).toEqual([SAMPLE_ORDERS.direct]);

  sandbox.faults.add({ call: 'AllOrders', mode: 'refuse', code: 'BUSY', message: 'Sibuk.', times: 1 });
  expect(await ask({ page: 1 })).toEqual([SAMPLE_ORDERS.direct]);
  expect(onError.mock.calls.map(([, message]) => message)).toEqual(['Sibuk.']);

  expect(await ask({ page: 1, code: 'tidak ada' })).toEqual([]);
  expect(sandbox.calls('AllOrders').at(-1)?.body).toEqual({ code: 'tidak ada', page: 1, limit: 10 });
});
