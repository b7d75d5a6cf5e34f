import { changeAddress, deleteAddress } from '@sandbox/shop/addresses';
import { DEFAULT_BRANCH } from '@sandbox/shop/branches';
import { fillCart } from '@sandbox/shop/carts';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { outletId } from '@sandbox/shop/checkout/outlets';
import { VOUCHERS } from '@sandbox/shop/checkout/vouchers';
import { demoMember } from '@sandbox/shop/members';
import { app, renderHookWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act } from '@testing-library/react-native';
import {
  CurrentAuthenticatedMemberAddressDocument,
  GetMemberAddressDocument,
} from '@/graphql/generated/operations';
import type { ShownOrder } from '@/navigation/params/deposit';
import { useOrderCheck } from './useOrderCheck';

const sandbox = setUpSandbox();
const { plain, discounted } = SAMPLE_SKUS;
const member = () => demoMember(sandbox.shop, 'verified');

beforeEach(async () => {
  await signIn('verified');
  fillCart(sandbox.shop, 'verified', { [plain]: 1 });
});

async function check(shown: Partial<ShownOrder>) {
  const { result } = renderHookWithApp(() => useOrderCheck({ goods: [], ...shown }));
  return (await act(() => result.current()))?.message;
}

it.each([
  ['lets the price shown pass, though the cart was older', plain, 150_000, 140_000, true],
  ["lets a store's own price pass", plain, 155_000, 150_000, true],
  ['refuses a price that was not shown', plain, 140_000, 140_000, false],
  ['refuses goods that have left the cart', discounted, 300_000, 300_000, false],
])('%s', async (_case, id, price, bottom, passes) => {
  const prices = [{ memberType: 'RETAIL_ONLINE' as const, top: bottom, bottom }];
  const refusal = await check({ goods: [{ productSKU: { id, prices }, price }] });
  expect(refusal === undefined).toBe(passes);
});

it.each([
  [
    'three lines',
    async () =>
      (await app.client.query({ query: CurrentAuthenticatedMemberAddressDocument })).data
        .currentAuthenticatedMemberAddress,
  ],
  [
    'one text',
    async () => (await app.client.query({ query: GetMemberAddressDocument })).data.getMemberAddress,
  ],
])(
  'refuses an address of %s once it has changed or gone, not when it is listed otherwise',
  async (_book, read) => {
    await read();
    const [, address] = await read();
    changeAddress(sandbox.shop, member(), 'ad-502', { isPrimary: true });
    deleteAddress(sandbox.shop, member(), 'ad-501');
    expect(await check({ address })).toBeUndefined();

    changeAddress(sandbox.shop, member(), 'ad-502', { lines: ['Jl. Cendana No. 12'] });
    expect(await check({ address })).toMatch(/^Alamat/);
    deleteAddress(sandbox.shop, member(), 'ad-502');
    expect(await check({ address })).toMatch(/^Alamat/);
  },
);

it.each([
  ['lets a discount pass that the price has capped', VOUCHERS.large, 150_000, false, undefined],
  [
    'refuses a voucher in the words of the shop',
    VOUCHERS.minimumPrice,
    100_000,
    false,
    /batas minimum voucher/,
  ],
  ['refuses a smaller discount', VOUCHERS.product, 25_001, false, /^Potongan voucher/],
  ['lets a voucher pass that cannot be checked', VOUCHERS.minimumPrice, 100_000, true, undefined],
])('%s', async (_case, voucherCode, discount, isDown, refusal) => {
  if (isDown)
    sandbox.faults.add({
      call: 'ValidateCheckoutVoucher',
      mode: 'refuse',
      code: 'TOO_MANY_REQUESTS',
      status: 429,
    });
  const optionId = outletId('PICKUP', DEFAULT_BRANCH);
  const request = { voucherCode, optionId, items: [{ skuCode: plain, quantity: 1 }] };
  const message = await check({ voucher: { request, discount } });
  if (refusal) expect(message).toMatch(refusal);
  else expect(message).toBeUndefined();
});
