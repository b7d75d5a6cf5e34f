/*
 * Pins down the arithmetic of the payment step: how an amount is split between deposit and bank,
 * and what a purchase costs with its surcharges and voucher.
 */
import { IDInvoiceType } from '@/config/constants';
import { costsOf, splitPayment } from './paymentAmounts';

// With 149,999 against 150,000 the shortfall of 1 is raised to a transfer of 10,000, which leaves
// 140,000 for the deposit. At 139,999 the shortfall of 10,001 is used as it is.
test.each([
  [150_000, 500_000, false, { Bank: 150_000 }],
  [150_000, 500_000, true, { Deposit: 150_000 }],
  [150_000, 150_000, true, { Deposit: 150_000 }],
  [150_000, 149_999, true, { Deposit: 140_000, Bank: 10_000 }],
  [150_000, 140_001, true, { Deposit: 140_000, Bank: 10_000 }],
  [150_000, 140_000, true, { Deposit: 140_000, Bank: 10_000 }],
  [150_000, 139_999, true, { Deposit: 139_999, Bank: 10_001 }],
  [150_000, 100_000, true, { Deposit: 100_000, Bank: 50_000 }],
  [8_000, 3_000, true, { Deposit: -2_000, Bank: 10_000 }],
  [8_000, 3_000, false, { Bank: 8_000 }],
])('%d to pay with a balance of %d, deposit %s', (toPay, balance, useDeposit, shares) => {
  // Pairs are compared as lists, so the order counts too: deposit before bank.
  const rows = splitPayment(toPay, balance, useDeposit).map(({ means, amount }) => [means, amount]);
  expect(rows).toEqual(Object.entries(shares));
});

// The base is 150,000 + 9,000 - 25,000 = 134,000. Insurance adds 300 only when it is to be shown.
test.each([
  [IDInvoiceType.ONLINE, undefined, 134_000],
  [IDInvoiceType.ONLINE, { is_insurance_show: false, calculated_insurance: 300 }, 134_000],
  [IDInvoiceType.ONLINE, { is_insurance_show: true, calculated_insurance: 300 }, 134_300],
  [IDInvoiceType.DROPSHIP, { is_insurance_show: true, calculated_insurance: 300 }, 137_300],
])('invoice type %d with insurance %j costs %d', (type, insurance, amountToPay) => {
  // The fee is present in every case, yet only the dropship one is charged it: 134,300 + 3,000 =
  // 137,300.
  const name = { IDInvoiceType: type, CheckoutType: '', Name: '', Method: [], Fee: 3_000 };
  const purchase = {
    shippingMethod: { invoice_type: type, name },
    total: 150_000,
    totalBiayaPengiriman: 9_000,
    shown: { goods: [], voucher: { request: { voucherCode: 'HEMAT', items: [] }, discount: 25_000 } },
  };
  expect(costsOf(purchase, insurance).amountToPay).toBe(amountToPay);
});
