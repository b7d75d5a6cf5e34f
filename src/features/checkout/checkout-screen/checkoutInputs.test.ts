/*
 * Checks what checkoutCall sends for different kinds of order. A table covers the voucher field
 * against invoice type, refusal and feature flag, and further tests cover the two shapes of
 * dropship address and an order that cannot be placed here.
 */
import { IDInvoiceType } from '@/config/constants';
import { FeatureFlags } from '@/config/FeatureFlags';
import { type Choices, checkoutCall } from './checkoutInputs';
import { toPurchase } from './purchase';

const { ONLINE, DROPSHIP, PICKUP_IN_STORE, SERVICE_BY_CS_INTERNAL } = IDInvoiceType;

function inputOf(invoice_type: IDInvoiceType, choices: Partial<Choices> = {}) {
  const purchase = toPurchase({ shipping_method: { invoice_type }, optionId: 'option' }, [], null);
  return checkoutCall(purchase, { voucher: { code: '', isRefused: false }, ...choices })?.input;
}

// Puts the replaced feature flag back, so one case does not decide the outcome of the next.
afterEach(() => jest.restoreAllMocks());

// A refused code is still sent with an online order but left out for a pickup. An empty code is
// sent as an empty string, and with the flag off there is no voucher field at all.
it.each([
  { type: ONLINE, code: 'X', isRefused: true, flag: true, sent: 'X' },
  { type: PICKUP_IN_STORE, code: 'X', isRefused: true, flag: true, sent: undefined },
  { type: PICKUP_IN_STORE, code: '', isRefused: false, flag: true, sent: '' },
  { type: ONLINE, code: 'X', isRefused: false, flag: false, sent: undefined },
])('sends the voucher as $sent for %j', ({ type, flag, sent, ...voucher }) => {
  jest.replaceProperty(FeatureFlags, 'checkout_voucher', flag);
  const input = inputOf(type, { voucher });
  // Not every member of the input union has a voucher, so its presence is tested before it is
  // read.
  expect(input && 'voucher' in input ? input.voucher : undefined).toBe(sent);
});

it('writes both kinds of dropship address in one form', () => {
  const region = { id: 'rg-1', legacyId: 1, name: '' };
  const parties = { telephone: '0811', shipperName: 'Toko', shipperPhoneNumber: '0822', region };
  // The empty middle line is joined as well, which is why the expected fullAddress has two spaces
  // before 'No. 1'.
  const lined = { ...parties, recipientName: 'Ani', top: 'Jl. A', mid: '', bottom: 'No. 1', postal: '10310' };
  const pinned = {
    ...parties,
    receiver: 'Ani',
    address: 'Jl. A',
    postalCode: '10310',
    mapAddress: '',
    mapPostalCode: '',
  };
  const recipient = { recipientName: 'Ani', telephone: '0811', regionId: 'rg-1', postalCode: '10310' };

  expect(inputOf(DROPSHIP, { address: lined })).toMatchObject({
    address: { ...recipient, fullAddress: 'Jl. A  No. 1', latitude: '', longitude: '' },
    senderName: 'Toko',
    senderTelephone: '0822',
  });
  // Coordinates pass through as numbers, whereas the address made of lines gets empty strings.
  expect(inputOf(DROPSHIP, { address: { ...pinned, latitude: -6, longitude: 106 } })).toMatchObject({
    address: { ...recipient, fullAddress: 'Jl. A', latitude: -6, longitude: 106 },
  });
});

it('has nothing to send for another kind of order', () => {
  expect(inputOf(SERVICE_BY_CS_INTERNAL)).toBeUndefined();
});
