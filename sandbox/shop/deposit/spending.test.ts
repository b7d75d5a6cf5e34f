/*
 * Checks paying an order by deposit against real shop state: how much is taken, when the order
 * counts as paid, and that the money moves once and returns on cancellation. `customerWith` makes
 * a new shop with a chosen balance for each case, so no case sees another's tokens or orders.
 */
import type { PinTokenIntention } from '@/graphql/generated/schema';
import { DEFAULT_BRANCH as branch } from '../branches';
import { requireSku } from '../catalogue/products';
import { SAMPLE_SKUS } from '../catalogue/samples';
import { demoMember } from '../members';
import { cancelOrder, statusOf } from '../orders/lifecycle';
import { createOrder } from '../orders/orders';
import { Shop } from '../shop';
import { balanceAt, setBalance } from './ledger';
import { DEMO_PIN, tradePinForToken } from './pin';
import { acceptActivity, payOrderByDeposit } from './spending';

function customerWith(balance: number) {
  const shop = new Shop('http://shop.test');
  const member = demoMember(shop, 'verified');
  setBalance(shop, member, branch, balance);
  const tokenFor = (intention: PinTokenIntention = 'DEPOSIT_SHOPPING') =>
    tradePinForToken(shop, member, DEMO_PIN, intention);
  // The default is evaluated on each call, so every payment without a given token gets a new one.
  function pay(total: number, token = tokenFor()) {
    const lines = [{ sku: requireSku(SAMPLE_SKUS.plain), quantity: 1, price: { top: total, bottom: total } }];
    return payOrderByDeposit(shop, { member, token, branch }, () =>
      createOrder(shop, { memberId: member.id, type: 'ONLINE', branch, lines }),
    );
  }
  return { shop, member, tokenFor, pay, left: () => balanceAt(shop, member, branch).value };
}

// In the third row only 140,000 is taken, since at least 10,000 must remain to transfer. In the
// last the whole order is below that minimum, so the deposit stays as it was.
it.each([
  [150_000, 150_000, 0, 'paid'],
  [150_000, 100_000, 0, 'waiting'],
  [150_000, 145_000, 5_000, 'waiting'],
  [8_000, 3_000, 3_000, 'waiting'],
])('an order of %d from a balance of %d leaves %d and is %s', (total, balance, rest, status) => {
  const { pay, left } = customerWith(balance);
  expect(statusOf(pay(total).order)).toBe(status);
  expect(left()).toBe(rest);
});

it('moves deposit once for one payment, and gives it back with a cancelled order', () => {
  const { shop, member, tokenFor, pay, left } = customerWith(145_000);
  expect(() => pay(150_000, tokenFor('DEPOSIT_WITHDRAWAL'))).toThrow('Token PIN tidak valid');
  const token = tokenFor();
  const { order, depositActivityId = '' } = pay(150_000, token);
  expect(() => pay(1_000, token)).toThrow('Token PIN tidak valid');
  // The payment was accepted when it was made, so this second acceptance must leave the 5,000
  // alone.
  acceptActivity(shop, member, depositActivityId, tokenFor());
  expect(left()).toBe(5_000);
  cancelOrder(shop, order);
  expect(left()).toBe(145_000);
});
