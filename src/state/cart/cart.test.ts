/*
 * Checks how the carts change through their workers: the mirror of the server cart, the old cart
 * that is being moved to the server, and the saved carts. Most tests dispatch some lines first,
 * then ask for a change and compare the slice it ends in. Faults decide whether a call is lost on
 * its way out, loses only its answer, or is refused, because the saved carts must tell these cases
 * apart.
 */
import { requireSku } from '@sandbox/shop/catalogue/products';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { demoMember } from '@sandbox/shop/members';
import { saveCart } from '@sandbox/shop/savedCarts';
import { setUpSandbox } from '@test/sandbox';
import { workerStore } from '@test/workerStore';
import { translate } from '@/i18n/translator';
import { CartActions } from './cart';
import { CartActionsOld } from './cartOld';
import { SavedCartActions } from './savedCart';

const sandbox = setUpSandbox();
const { plain } = SAMPLE_SKUS;
/**
 * By default a line as it is just after being added, with no more than its SKU id and a quantity.
 */
const line = (id: string, fields: object = {}) => ({ productSKU: { id }, quantity: 1, ...fields });

describe('the cart mirror', () => {
  it('caps quantities, and selects only what can be bought', async () => {
    const store = workerStore(sandbox.shop);
    // A is over the limit of 9999 and can be bought. B is ticked but has no `enabled`, which
    // counts as not buyable.
    store.dispatch(
      CartActions.cartResponse([
        line('A', { quantity: 12_000, enabled: true }),
        line('B', { selected: true }),
      ]),
    );

    const { payload } = await store.ask('cart', CartActions.changeCartSelectedAll({ value: true }));

    // The cap was applied when the lines were stored. Selecting all then ticks A and even unticks
    // B, since a line that is not enabled always gets false.
    expect(payload).toMatchObject([{ quantity: 9999, selected: true }, { selected: false }]);
  });

  it('keeps its lines through a failed conversion and one without items', async () => {
    const store = workerStore(sandbox.shop);
    const lines = [line(plain), line('UNKNOWN')];
    const changeSku = { codes: [plain, 'UNKNOWN'] };
    store.dispatch(CartActions.cartResponse(lines));
    // The first conversion uses up all three drops, so the second one reaches the shop.
    sandbox.faults.add({ call: 'POST /v1.6/products/sku-converter', mode: 'drop', times: 3 });

    // The new line is stored only after the ids have arrived, so this failure must leave no trace
    // of it.
    const failed = await store.ask('cart', CartActions.converterCartSKU({ changeSku, items: [line('NEW')] }));
    const converted = await store.ask('cart', CartActions.converterCartSKU({ changeSku }));

    expect(failed).toMatchObject({ isFailure: true, payload: lines });
    // The conversion request itself clears the earlier failure; storing the lines would not.
    expect(converted.isFailure).toBe(false);
    // Without `items` the ids go to the lines in the mirror. The shop knows no id for the second
    // SKU, so that line comes back unchanged.
    expect(converted.payload).toEqual([
      line(plain, { IDSKU: plain, IDItem: requireSku(plain).legacyId }),
      lines[1],
    ]);
  });
});

test('the old cart adds up saved carts, and gives up only what has arrived of them', async () => {
  const store = workerStore(sandbox.shop);
  store.dispatch(CartActionsOld.addSavedCartToCart([{ IDItem: 1, sku: 'A', Qty: 2 }]));
  const { payload } = await store.ask(
    'cartOld',
    CartActionsOld.addSavedCartToCart([
      { IDItem: 1, sku: 'A', Qty: 3 },
      { IDItem: 2, sku: 'B' },
    ]),
  );
  // Equal SKUs are added up, 2 + 3 = 5, and an item without a quantity counts as 1.
  expect(payload).toMatchObject([
    { IDSKU: 'A', Qty: 5, selected: true },
    { IDSKU: 'B', Qty: 1 },
  ]);

  // The server quantities before the move are the base that later arrivals are measured from. A
  // goes from 1 to 3, so 2 of its 5 have arrived and 3 remain. B is not mentioned and stays, and C
  // was never in this cart.
  store.dispatch(CartActionsOld.oldCartSent({ A: 1, B: 1 }));
  store.dispatch(CartActionsOld.oldCartArrived({ A: 3, C: 9 }));
  expect(store.getState().cartOld.payload).toMatchObject([{ Qty: 3 }, payload[1]]);
  // Somebody has taken A out of the server cart since.
  store.dispatch(CartActionsOld.oldCartArrived({ A: 0, B: 2 }));
  // A had dropped to 0, which took nothing off its line but lowered the base. From 0 to 1 is one
  // more arrival, so 3 becomes 2. B went from 1 to 2 in the step before and is gone.
  store.dispatch(CartActionsOld.oldCartArrived({ A: 1 }));
  expect(store.getState().cartOld).toMatchObject({ payload: [{ Qty: 2 }], sent: { A: { quantity: 2 } } });
});

test('a change of the saved carts ends with the fresh list and its totals, and holds when that read fails', async () => {
  const store = workerStore(sandbox.shop);
  const list = 'GET /v1.6/orders/saved-cart';
  // The total takes the discount price unless it is 0 or null: 2 × 100 + 20 + 10 = 230.
  const items = [
    { IDItem: 1, sku: 'A', Qty: 2, price: 150, discount_price: 100 },
    { IDItem: 2, sku: 'B', Qty: 1, price: 20, discount_price: 0 },
    { IDItem: 3, sku: 'C', Qty: 1, price: 10, discount_price: null },
  ];
  const unreadable = [{ IDItem: 1, sku: 'A', price: 150, discount_price: '?' }];
  sandbox.faults.add({ call: 'DELETE /v1.6/orders/saved-cart/*', mode: 'answer', body: {} });
  sandbox.faults.add({
    call: list,
    mode: 'answer',
    body: { data: [{ IDCart: 2, items }, { IDCart: 3 }, { IDCart: 4, items: unreadable }] },
    times: 1,
  });
  // Takes effect once the single answer above is spent, so the second removal succeeds but cannot
  // read the list again.
  sandbox.faults.add({ call: list, mode: 'drop' });
  const remove = () => store.ask('savedCart', SavedCartActions.deleteSavedCartRequest(3));
  const payload = { data: [{ total: 230 }, { total: 0 }, { total: undefined }] };

  expect(await remove()).toMatchObject({ isFailure: false, payload });
  // Two carts instead of three: when the fresh list cannot be read, the deleted cart is taken out
  // of the list already held.
  expect(await remove()).toMatchObject({ isFailure: false, payload: { data: [{ total: 230 }, {}] } });
});

// `loseAnswer` lets the save reach the shop, `drop` does not. With `times` 1 only the save is hit,
// and the list read after it settles what happened. Without a limit that read fails too, and the
// message says that the outcome is unknown.
test.each([
  ['that has arrived is a success', 'loseAnswer', 1, false, undefined],
  ['that has not arrived is a failure', 'drop', 1, true, translate('error.undefined')],
  ['that nothing is known of is neither', 'loseAnswer', undefined, true, translate('cart.save_unsure')],
] as const)('a saved cart without an answer %s', async (_case, mode, times, isFailure, message) => {
  const store = workerStore(sandbox.shop);
  const save = (title: string) => {
    const items = [{ item_id: requireSku(plain).legacyId, qty: 2 }];
    return store.ask('savedCart', SavedCartActions.postSavedCartRequest({ title, items }));
  };
  // Saved before the fault is added, so an equal cart already exists and finding its title in the
  // list is not enough to prove the second save.
  await save('Dapur');
  sandbox.faults.add({ call: '*saved-cart', mode, times });

  const { error, ...outcome } = await save('Dapur');

  expect([outcome.isFailure, error?.message]).toEqual([isFailure, message]);
  expect(outcome.payload.data).toHaveLength(isFailure ? 1 : 2);
  // One call for each save: a save without an answer is not sent again, as that could store the
  // cart twice.
  expect(sandbox.calls('POST /v1.6/orders/saved-cart')).toHaveLength(2);
});

test('a refused save is none, although an equal cart was saved long ago', async () => {
  const store = workerStore(sandbox.shop);
  const { legacyId } = requireSku(plain);
  // Put straight into the shop, so the store has not seen this cart when the save is refused.
  saveCart(sandbox.shop, demoMember(sandbox.shop, 'verified'), 'Dapur', [{ legacyId, quantity: 2 }]);
  const message = 'Jumlah maksimal';
  // Only the POST is refused; a read of the list would still work and show the equal cart, which
  // must not be taken for a success.
  sandbox.faults.add({ call: 'POST *saved-cart', mode: 'refuse', status: 422, message });

  const request = SavedCartActions.postSavedCartRequest({
    title: 'Dapur',
    items: [{ item_id: legacyId, qty: 2 }],
  });
  expect(await store.ask('savedCart', request)).toMatchObject({ isFailure: true, error: { message } });
});
