import { createActions, typesOf, withData, withNothing } from './actions';
import { IDLE, type RequestState, requestSlice } from './requestSlice';

test('types are named after their creators, with a run of capitals kept whole', () => {
  const actions = createActions({
    byBrandsHomeRequest: withNothing,
    converterCartSKU: withData<string | undefined>(),
  });

  expect(typesOf(actions).BY_BRANDS_HOME_REQUEST).toBe('BY_BRANDS_HOME_REQUEST');
  expect(actions.converterCartSKU('A')).toEqual({ type: typesOf(actions).CONVERTER_CART_SKU, data: 'A' });
  expect(actions.converterCartSKU()).toStrictEqual({ type: 'CONVERTER_CART_SKU' });
});

describe('a request slice', () => {
  const initial: RequestState<string, { list: number[] } | null> = { ...IDLE, payload: null };
  const { actions, reducer } = requestSlice('sample', initial);
  const loaded = reducer(undefined, actions.sampleSuccess({ list: [1] }));

  it('keeps the last good payload through a request and its failure', () => {
    const fetching = reducer(loaded, actions.sampleRequest('text'));
    expect(fetching).toMatchObject({ isFetching: true, data: 'text', payload: { list: [1] } });

    const failed = reducer(fetching, actions.sampleFailure({ code: 0 }));
    expect(failed).toMatchObject({
      isFetching: false,
      isFailure: true,
      error: { code: 0 },
      payload: { list: [1] },
    });
    expect(reducer(failed, actions.sampleSuccess(null))).toMatchObject({ isFailure: false, error: null });
  });

  it('is frozen throughout, and stays the same record when nothing changes', () => {
    expect(Object.isFrozen(loaded.payload?.list)).toBe(true);
    expect(reducer(loaded, { type: 'UNKNOWN' })).toBe(loaded);
    expect(reducer(loaded, actions.sampleSuccess(loaded.payload))).toBe(loaded);
  });
});
