import { app, renderHookWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, waitFor } from '@testing-library/react-native';
import { RestServices } from '@/core/rest/RestServices';
import { flag, list, needed, record, unread } from '@/core/rest/readers';
import { CognitoSignOutActions } from '@/core/session/cognitoSignOut';
import { GetProductListDocument } from '@/graphql/generated/operations';
import { translateOrFallback } from '@/i18n/translator';
import { createGraphqlViewModel } from './createGraphqlViewModel';
import { createViewModel } from './createViewModel';
import type { ViewModelState } from './ViewModel';

const sandbox = setUpSandbox();

const listen = () => ({ onSuccess: jest.fn(), onError: jest.fn() });

function renderViewModel<Arguments extends unknown[], State extends ViewModelState<unknown, unknown>>(
  hook: () => readonly [(...args: Arguments) => void, State],
) {
  const { result, rerender } = renderHookWithApp(hook);
  const state = () => result.current[1];
  async function load(...args: Arguments) {
    act(() => result.current[0](...args));
    await waitFor(() => expect(state().loading).not.toBe(true));
  }
  return { load, state, rerender };
}

describe('over GraphQL', () => {
  it('unwraps a connection, joins its pages and reports once per request', async () => {
    const listener = listen();
    const list = renderViewModel(() =>
      createGraphqlViewModel({
        service: GetProductListDocument,
        param: { variables: { limit: 2 } },
        listener,
      }),
    );
    expect(list.state().loading).toBeUndefined();

    await list.load();
    await list.load({ page: 2 });
    list.rerender(undefined);

    expect(new Set(list.state().data?.map(({ id }) => id)).size).toBe(4);
    expect(list.state().meta?.currentPage).toBe(2);
    expect(listener.onSuccess.mock.calls.map(([data, meta]) => [data.length, meta.currentPage])).toEqual([
      [2, 1],
      [4, 2],
    ]);
  });

  it('files validation messages under their keys, and sends nothing that it has refused', async () => {
    const listener = listen();
    const list = renderViewModel(() =>
      createGraphqlViewModel({
        service: GetProductListDocument,
        transform: ({ getProductList }) => getProductList.edges.length,
        validator: [
          {
            key: 'keyword',
            check: (keyword) => (keyword ? undefined : { message: 'Kosong', suffix: 'Text' }),
          },
        ],
        errorValidator: [{ key: 'keyword', check: (message) => ({ message }) }],
        listener,
      }),
    );
    sandbox.faults.add({ call: 'GetProductList', mode: 'refuse', code: 'BAD', message: 'Salah', times: 1 });

    await list.load({});
    expect(list.state()).toEqual({ error: { localContext: { keywordText: ['Kosong'] } } });
    await list.load({ keyword: 'x' });
    await list.load({});
    await list.load({ keyword: 'speaker', limit: 2 });

    expect(listener.onError.mock.calls.flat()).toEqual([
      { code: 'BAD', message: 'Salah', context: {}, localContext: { keyword: ['Salah'] } },
      { localContext: { keywordText: ['Kosong'] } },
    ]);
    expect(list.state()).toEqual({ loading: false, data: 2 });
    expect(sandbox.calls('GetProductList')).toHaveLength(2);
  });
});

describe('over REST', () => {
  it('appends later pages, starts afresh at page 1, and drops the data on a failure', async () => {
    const listener = listen();
    const service = RestServices.products.discovery.justArrived;
    const transform = list(unread);
    const pages = renderViewModel(() =>
      createViewModel({ service, transform, param: { page: 1, limit: 2 }, listener }),
    );

    for (const page of [1, 2, 1]) await pages.load({ page });
    sandbox.faults.add({ call: 'GET *', mode: 'html' });
    await pages.load();

    expect(listener.onSuccess.mock.calls.map(([data]) => data.length)).toEqual([2, 4, 2]);
    expect(pages.state()).toEqual({
      loading: false,
      error: { code: 0, message: translateOrFallback('error.undefined') },
    });
  });

  it('asks once more for what is missing, however often the customer comes back meanwhile', async () => {
    const { load, state } = renderViewModel(() =>
      createViewModel({ service: RestServices.products.discovery.justArrived }),
    );
    const call = 'GET */products/discovery';
    sandbox.faults.add({ call, mode: 'refuse', message: 'Sibuk', times: 1 });
    await load();
    const release = sandbox.faults.add({ call, mode: 'hold' });

    for (const status of ['background', 'active', 'background', 'active'] as const)
      act(() => phone.setAppState(status));
    release();
    await waitFor(() => expect(state().data).toBeDefined());
    expect(sandbox.calls(call)).toHaveLength(2);
  });

  it("passes an id on, and keeps a transform's exception from the customer", async () => {
    const stock = renderViewModel(() =>
      createViewModel({
        service: RestServices.products.product.detailStock,
        transform: record({ branch: needed(flag) }),
      }),
    );
    sandbox.faults.add({ call: 'GET /v1.6/v2/products/12', mode: 'answer', body: { data: {} } });

    await stock.load('12');

    expect(sandbox.calls('GET /v1.6/v2/products/12')).toHaveLength(1);
    expect(stock.state().error?.message).toBe(translateOrFallback('error.undefined'));
  });

  it.each([
    ['loads a list anew', false, 2],
    ['repeats what is public only if it was on its way', true, 1],
  ])('%s when a guest signs in', async (_case, isPublic, requests) => {
    const { load, state } = renderViewModel(() =>
      createViewModel({ service: RestServices.products.discovery.justArrived, isPublic }),
    );
    const sent = () => sandbox.calls('GET */products/discovery').length;
    await load();
    await signIn('dealer');
    await waitFor(() => expect([sent(), state().loading]).toEqual([requests, false]));

    const release = sandbox.faults.add({ call: 'GET */products/discovery', mode: 'hold', times: 1 });
    const loading = load();
    await waitFor(() => expect(sent()).toBe(requests + 1));
    app.dispatch(CognitoSignOutActions.signOutRequest());
    release();
    await loading;
    expect(Boolean(state().data)).toBe(isPublic);
  });
});
