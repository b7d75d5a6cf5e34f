/*
 * Runs requests through the store's workers against the sandbox shop and checks the slice that
 * each one ends in. The three tables take one request per row: first with the shop's own answers,
 * then with bodies that hold no usable list, then with bodies that are only partly usable. The
 * tests after them follow effects that reach over several requests or slices. Faults added to the
 * sandbox stand in for the shop's answers, so they have to be in place before the request they are
 * meant for.
 */
import { requireSku } from '@sandbox/shop/catalogue/products';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { setUpSandbox } from '@test/sandbox';
import { workerStore } from '@test/workerStore';
import { WebUrlHolder } from '@/config/AppSettings';
import { CartInformationMessageActions } from './cart/cartInformationMessage';
import { SavedCartActions } from './cart/savedCart';
import { SearchAutocompleteActions } from './catalogue/autocomplete';
import { CategoryActions } from './catalogue/category';
import { ComingSoonActions } from './catalogue/comingsoon';
import { PopulerSearchActions } from './catalogue/populerSearch';
import { KordaviInfoActions } from './checkout/kordaviInfo';
import { PaymentActions } from './checkout/payment';
import { ShippingFeesActions } from './checkout/shippingFees';
import { AnnouncementActions } from './home/announcement';
import { ByBrandsHomeActions } from './home/byBrands';
import { ByCategoryActions } from './home/byCategory';
import { ExtensionHomeActions } from './home/extension';
import { ParadeHomeActions } from './home/parade';
import { PopUpActions } from './home/popUp';
import { TodaysDealActions } from './home/todaysDeal';
import { ClosestLocationActions } from './location/closestLocation';
import { PostalCodeActions } from './location/postalCode';
import { RegionActions } from './location/region';
import { StoreActions } from './location/stores';
import { PushNotificationSettingActions } from './member/pushNotifSetting';
import { ConfirmPaymentActions } from './orders/confirmPayment';
import { InvoiceDownloadActions } from './orders/downloadInvoice';
import { DetailProductActions } from './product/detailProduct';

/**
 * Shared by the whole file, while each test builds its own store on `sandbox.shop`. Some faults
 * below match every call and have no `times`, so they must not outlive their test: later tests
 * expect the shop's real data again.
 */
const sandbox = setUpSandbox();
const onWebSite = expect.stringContaining(`${WebUrlHolder.webUrl}/media/`);
/**
 * Matches an empty string too, so these rows prove the type and the place of a value, not that it
 * has content.
 */
const text = expect.any(String);
/**
 * Two slices answer in the same nested shape, a list of parades with their items, so they share
 * this path to the first SKU.
 */
const DEAL = 'data.0.parade_items.0.item.sku';

// A row holds the slice key, the request, a path into the payload and the value expected there.
// Numbers in a path are list positions. Where a path starts with a number, as in `0.name` for the
// region, the payload is the bare list and has no `data` around it. `as const` keeps each row a
// tuple with a literal key instead of an array of mixed values.
test.each([
  ['extension', ExtensionHomeActions.extensionHomeRequest(), 'data.0.image', onWebSite],
  ['parade', ParadeHomeActions.paradeHomeRequest(), DEAL, text],
  ['todaysDeal', TodaysDealActions.todaysDealRequest(), DEAL, text],
  ['byBrands', ByBrandsHomeActions.byBrandsHomeRequest(), 'data.brand.0.brand.image', onWebSite],
  ['byCategory', ByCategoryActions.byCategoryRequest(), 'data.0.items.0.banner_image', onWebSite],
  ['popUp', PopUpActions.popUpRequest(), 'data.startHours', expect.stringMatching(/^\d\d\.\d\d$/)],
  ['announcement', AnnouncementActions.announcementRequest(), '0.markup', text],
  ['populerSearch', PopulerSearchActions.populerSearchRequest(), 'data.0.keyword', text],
  ['category', CategoryActions.categoryRequest(), 'data.0.Name', text],
  ['comingsoon', ComingSoonActions.comingSoonRequest(), 'data.0.item.sku', text],
  [
    'autocomplete',
    SearchAutocompleteActions.searchAutocompleteRequest('edisi juara'),
    'data.0.isAvailable',
    false,
  ],
  ['cartInformationMessage', CartInformationMessageActions.cartInformationMessageRequest(), 'data.0', text],
  ['payment', PaymentActions.paymentRequest(), 'data.payment_method.0.IDPaymentRule', 1],
  [
    'pushNotifSetting',
    PushNotificationSettingActions.pushNotificationSettingRequest({ push_notif: false }),
    'data.push_notif',
    false,
  ],
  [
    'region',
    RegionActions.regionRequest('batu (marga'),
    '0.name',
    'Jawa Barat, Bandung, Buahbatu (Margacinta)',
  ],
  ['postalCode', PostalCodeActions.postalCodeRequest(101), '0', '10310'],
] as const)('the shop fills %s', async (key, request, path, expected) => {
  const slice = await workerStore(sandbox.shop).ask(key, request);
  // Checked before the payload, so that a failed request shows its error and not just a missing
  // path.
  expect(slice.error).toBeNull();
  // The property has to exist as well as match, so the rows that expect `false` also fail when the
  // field is absent.
  expect(slice.payload).toHaveProperty(path, expected);
});

test('a lost connection and an unusable body both end the request, and the worker stays bound', async () => {
  const store = workerStore(sandbox.shop);
  const call = 'GET /v1.6/products/homescreen';
  // Three drops and one empty body make four faults for two failing requests. The third request
  // can succeed only because the first two have used up all four, which takes more than one
  // attempt for a request that gets no answer.
  sandbox.faults.add({ call, mode: 'drop', times: 3 });
  sandbox.faults.add({ call, mode: 'answer', body: {}, times: 1 });
  // A function, so that each call dispatches anew on the same store. The last success then shows
  // that the earlier failures did not end the worker.
  const ask = () => store.ask('extension', ExtensionHomeActions.extensionHomeRequest());

  expect(await ask()).toMatchObject({ isFailure: true, error: { code: 0 } });
  expect(await ask()).toMatchObject({ isFailure: true, error: { code: 0 } });
  expect(await ask()).toMatchObject({ isFailure: false, error: null });
});

// A null list counts as an empty one and is no failure, whereas a body without the list, or a
// plain text, is a failure that still leaves an empty list to draw. The region wants a bare list,
// so even `{ data: [] }` fails there, and its payload stays null.
test.each([
  ['todaysDeal', TodaysDealActions.todaysDealRequest(), { data: null }, false, { data: [] }],
  ['parade', ParadeHomeActions.paradeHomeRequest(), {}, true, { data: [] }],
  ['announcement', AnnouncementActions.announcementRequest(), 'Sedang perbaikan', true, []],
  ['region', RegionActions.regionRequest('batu'), { data: [] }, true, null],
] as const)('%s never stores what is no list', async (key, request, body, isFailure, payload) => {
  sandbox.faults.add({ call: '*', mode: 'answer', body });

  // An empty list in the expectation matches only an empty list, so a stray row in the payload
  // would fail the test.
  expect(await workerStore(sandbox.shop).ask(key, request)).toMatchObject({ isFailure, payload });
});

/**
 * A complete fee row. The variants below change only `TotalFee`: '9000' is read as 9000, while
 * '9.000' becomes undefined instead of 9, and the row is kept.
 */
const fee = { delivery_type_code: 'REG', TotalFee: 9000 };
/**
 * The one bank in the payment case that has both its id as a string and its name; `{ IDBank: 2 }`
 * beside it is dropped.
 */
const bank = { IDBank: '014', Name: 'BCA' };

// Each row pairs a damaged body with what may remain of it. A null entry or one without a required
// field goes: three regions come in and one is left. A null list inside a kept row becomes an
// empty one, and an optional value that cannot be read becomes undefined. In the saved carts an
// item without a price makes the total undefined, while a cart with null items totals 0. The
// invoice information also loses its outer `data`, and its flag 1 becomes true.
test.each([
  [
    'region',
    RegionActions.regionRequest('batu'),
    [null, { id: 1, encoded_id: 'a', name: null }, { id: 2, encoded_id: 'b', name: 'Batu' }],
    [{ id: 2, encoded_id: 'b', name: 'Batu' }],
  ],
  [
    'payment',
    PaymentActions.paymentRequest(),
    { data: { payment_method: [null, { methods: null }, { methods: [null, { IDBank: 2 }, bank] }] } },
    { data: { payment_method: [{ methods: [] }, { methods: [bank] }] } },
  ],
  [
    'shippingFees',
    ShippingFeesActions.shippingFeesRequest({ branch_id: 2, method: 'online', region_id: 1 }),
    { data: { list: [null, { TotalFee: 1 }, { ...fee, TotalFee: '9.000' }, { ...fee, TotalFee: '9000' }] } },
    { data: { list: [{ ...fee, TotalFee: undefined }, fee] } },
  ],
  [
    'kordaviInfo',
    KordaviInfoActions.kordaviInfoRequest({ branch_id: 2, invoice_type: 1, total_item_cost: 1 }),
    { data: { invoice_information: { insurance_information: null, kordavi_data: { is_kordavi: 1 } } } },
    { invoice_information: { insurance_information: undefined, kordavi_data: { is_kordavi: true } } },
  ],
  [
    'savedCart',
    SavedCartActions.savedCartRequest(),
    {
      data: [
        { IDCart: 'a1', items: [{ IDItem: 1, sku: 'A', Qty: 2 }] },
        { IDCart: 2, items: null },
      ],
    },
    { data: [{ total: undefined }, { total: 0 }] },
  ],
] as const)('%s loses only the rows that cannot be drawn', async (key, request, body, payload) => {
  sandbox.faults.add({ call: '*', mode: 'answer', body });

  // Lists are compared by length as well, so a row that should have been dropped cannot slip
  // through as an extra.
  expect(await workerStore(sandbox.shop).ask(key, request)).toMatchObject({ isFailure: false, payload });
});

test('the branch load measures from the saved position and then forgets it', async () => {
  const store = workerStore(sandbox.shop);
  // Has to come before the branch request, which takes the position from the `closestLocation`
  // slice and not from its own arguments.
  store.dispatch(ClosestLocationActions.locationRequest({ latitude: -6.9147, longitude: 107.6098 }));

  const { payload } = await store.ask('stores', StoreActions.storeRequest());

  // The load fills two slices: `stores` gets the flat list of branches, and `closestLocation` gets
  // them in groups with their distances.
  const { store: groups, location, closest } = store.getState().closestLocation;
  expect(payload.data.map((branch) => branch.City)).toContain('Tangerang');
  // The saved coordinates are those of this branch, so its distance is exactly 0 and needs no
  // rounding.
  expect(groups?.find((group) => group.group_id === 'bandung')?.branches[0]?.distance).toBe(0);
  // Both are cleared once used, so a later load does not measure from an old position.
  expect([location, closest]).toEqual([null, null]);
});

test('a product opened twice is one page on the stack and one product seen', async () => {
  const store = workerStore(sandbox.shop);
  // The detail request takes the numeric legacy id, not the SKU.
  const id = requireSku(SAMPLE_SKUS.discounted).legacyId;

  await store.ask('detailProduct', DetailProductActions.detailProductRequest({ id }));
  // Same id on the same store: this second request is the one that could add a duplicate page or a
  // second entry to the products seen.
  const { payload } = await store.ask('detailProduct', DetailProductActions.detailProductRequest({ id }));

  expect(payload.data).toMatchObject({ normalPrice: 500_000, discountPrice: 300_000 });
  // The expected list has one element and lengths must agree, so a second route for the same
  // product would fail here. The next check works the same way.
  expect(store.getState().detailRoute.routes).toMatchObject([{ productId: id }]);
  expect(store.getState().lastSeen.payload).toMatchObject([{ id }]);
});

test("a failed invoice information does not leave the last checkout's insurance", async () => {
  const store = workerStore(sandbox.shop);
  const call = 'GET /v1.6/orders/invoice-information';
  const data = {
    invoice_information: { insurance_information: { is_insurance_show: true, calculated_insurance: 900 } },
  };
  // Faults for the same call are used in the order they were added. This one is spent after a
  // single answer, which leaves the refusal for the second request.
  sandbox.faults.add({ call, mode: 'answer', body: { data }, times: 1 });
  sandbox.faults.add({ call, mode: 'refuse' });
  const request = KordaviInfoActions.kordaviInfoRequest({
    branch_id: 2,
    invoice_type: 1,
    total_item_cost: 1,
  });

  // The first answer has to be stored in full, or the null afterwards would prove nothing.
  expect((await store.ask('kordaviInfo', request)).payload).toEqual(data);
  // A failure sets the payload back to null. If it kept the old one, the 900 of the earlier
  // checkout would still be on show.
  expect(await store.ask('kordaviInfo', request)).toMatchObject({ isFailure: true, payload: null });
});

test('an invoice link gets its scheme, and a bare answer confirms a payment', async () => {
  const store = workerStore(sandbox.shop);
  // The two faults differ in their HTTP method, so the download and the confirmation each get
  // their own body although the paths overlap.
  sandbox.faults.add({
    call: 'GET /v1.6/orders/*',
    mode: 'answer',
    body: { data: { url: 'files.test/7.pdf' } },
  });
  sandbox.faults.add({ call: 'POST /v1.6/orders/*', mode: 'answer', body: {} });
  const form = {
    invoice_code: 'A',
    email: 'a@b.id',
    bank_id: 1,
    total_payment: '1',
    transaction_date: '01/01/2025',
  };

  const invoice = await store.ask('downloadInvoice', InvoiceDownloadActions.invoiceDownloadRequest(7));
  const confirmation = await store.ask('confirmPayment', ConfirmPaymentActions.confirmPaymentRequest(form));

  // The answer names the file without a scheme, and https is put in front of it.
  expect(invoice.payload?.data.url).toBe('https://files.test/7.pdf');
  // The empty body holds no `success`; the confirmation sets it itself once the request has been
  // answered.
  expect(confirmation.payload).toEqual({ data: { success: true } });
});
