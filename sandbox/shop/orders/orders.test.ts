/*
 * Checks the seeded orders and the path from unpaid to paid. Each test builds its own Shop and
 * works on its seeded orders through the public functions.
 */
import { demoMember } from '../members';
import { Shop } from '../shop';
import { cancelOrder, confirmTransfer, statusOf, transferOf } from './lifecycle';
import { allOrders, orderByCode, requireOrder } from './orders';
import { SAMPLE_ORDERS } from './samples';

test('every seeded order has goods, and a transfer ends in its unique code', () => {
  for (const order of allOrders(new Shop('http://shop.test'))) {
    const transfer = transferOf(order);
    expect(order.lines).not.toHaveLength(0);
    // Holds only while the amount due before the code is a multiple of 100, so seeded prices and
    // costs must keep to that.
    if (transfer) expect(transfer.total % 100).toBe(transfer.code);
  }
});

test('only its member finds an order, and once paid it cannot be cancelled', () => {
  const shop = new Shop('http://shop.test');
  const order = orderByCode(shop, SAMPLE_ORDERS.unpaidTransfer);
  const confirm = (amount: number) =>
    confirmTransfer(shop, order, { amount, bankId: 1, date: '01/03/2024', email: 'budi@example.com' });
  expect(() => requireOrder(shop, demoMember(shop, 'newcomer'), order.code)).toThrow('tidak ditemukan');

  // Too small to cover the transfer, so it is recorded but the order stays waiting.
  confirm(1000);
  expect(statusOf(order)).toBe('waiting');
  confirm(transferOf(order)?.total ?? 0);
  expect(statusOf(order)).toBe('paid');
  // Cancelling requires the waiting status, which the second confirmation has just ended.
  expect(() => cancelOrder(shop, order)).toThrow('tidak dapat dibatalkan');
});
