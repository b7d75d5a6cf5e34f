/** The part of an order's total that one means of payment covers. */
export interface PaymentShare {
  means: 'Deposit' | 'Bank';
  amount: number | null | undefined;
}
