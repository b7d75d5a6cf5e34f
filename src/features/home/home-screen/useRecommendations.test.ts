/*
 * Runs the recommendations hook against the sandbox and checks two things: how many products it
 * holds after each finished request, and which page numbers went out. `countAfter` performs one
 * step and waits for loading to end.
 */
import { renderHookWithApp } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, waitFor } from '@testing-library/react-native';
import { useRecommendations } from './useRecommendations';

const sandbox = setUpSandbox();

test('pages add up, and a failed page hides them until a reload or its own arrival', async () => {
  const { result } = renderHookWithApp(useRecommendations);
  const countAfter = async (step: 'reload' | 'loadMore') => {
    act(() => result.current[step]());
    // The end of the list, reached while a request runs, must not overtake it.
    act(() => result.current.loadMore());
    await waitFor(() => expect(result.current.isLoading).toBe(false));
    return result.current.products.length;
  };

  expect(await countAfter('reload')).toBe(10);
  expect(await countAfter('loadMore')).toBe(20);
  sandbox.faults.add({ call: 'GetProductList', mode: 'refuse', times: 1 });
  expect(await countAfter('loadMore')).toBe(0);
  // After the refusal the answer has no data, so `loadMore` sends nothing. That is why page 3
  // stands only once among the calls below.
  expect(await countAfter('loadMore')).toBe(0);
  expect(await countAfter('reload')).toBe(10);
  expect(await countAfter('loadMore')).toBe(20);
  expect(sandbox.calls('GetProductList').map(({ body }) => body.page)).toEqual([1, 2, 3, 1, 2]);

  sandbox.faults.add({ call: 'GetProductList', mode: 'refuse', times: 1 });
  expect(await countAfter('loadMore')).toBe(0);
  // Page 3 arrives after all. The 20 earlier products were only hidden, so its ten make 30.
  act(() => phone.setAppState('active'));
  await waitFor(() => expect(result.current.products).toHaveLength(30));
});
