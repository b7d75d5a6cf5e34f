/*
 * Names the parts of the generated order queries that the order screens work with, and holds the
 * rules that decide what an order shows. The rules are pure functions of the order and build on
 * one another: the bank transfer and cash rules both start from showsPayment and isPaid.
 */
import type {
  AllOrderStatusListQuery,
  AllOrdersQuery,
  OrderDetailFragment,
  OrderLogByCodeQuery,
} from '@/graphql/generated/operations';
import { OrderBillingPaymentMethodId, OrderTypeId } from '@/graphql/generated/schema';

export type OrderDetail = OrderDetailFragment;
export type OrderParticulars = NonNullable<OrderDetail['detail']>;
export type OrderPayment = NonNullable<OrderDetail['paymentInformation']>;
export type OrderItem = OrderDetail['items'][number];
export type OrderSummary = AllOrdersQuery['allOrders']['edges'][number];
export type OrderLogEntry = OrderLogByCodeQuery['orderByCode']['log'][number];
export type OrderTypeChoice = AllOrderStatusListQuery['allOrderStatusList']['edges'][number];

export type CopyHandler = (text: string, label: string) => void;

export const isPickupOrder = ({ detail, type }: OrderDetail) =>
  detail?.isPickupOnline || type?.id === OrderTypeId.Pickup;

/**
 * A missing state, null, gives false: nothing is asked of the customer until the state is known.
 */
export const awaitsCodConfirmation = ({ type, state }: OrderDetail) =>
  type?.id === OrderTypeId.Cod && state !== null && !state.isCompleted && !state.isCancelled;

/**
 * Completion wins over the rest, so a completed direct order shows its payment. An order without
 * state or type shows it too, as no test then excludes it.
 */
export const showsPayment = ({ state, type }: OrderDetail) =>
  state?.isCompleted || !(state?.isCancelled || state?.isFinished || type?.id === OrderTypeId.Direct);

/** Cash is paid once the courier has it. An order that has lost its status is not called paid for that. */
export function isPaid({ status, state, type, paymentInformation }: OrderDetail): boolean {
  if (type?.id === OrderTypeId.Cod) return Boolean(state?.isCompleted || paymentInformation?.paidAt);
  return status?.name ? status.name !== 'Waiting Payment' : state?.isNeedPaymentConfirmation === false;
}

/**
 * A payment date counts whatever the method: an order dated as paid but still in "Waiting Payment"
 * keeps the section.
 */
export function showsBankTransfer(order: OrderDetail): boolean {
  const { paidAt, billing } = order.paymentInformation ?? {};
  const isByTransfer = Boolean(paidAt) || billing?.method?.idv1 === OrderBillingPaymentMethodId.BankTransfer;
  return showsPayment(order) && !isPaid(order) && isByTransfer;
}

/** Whether the courier is still to be paid. */
export const showsCodBill = (order: OrderDetail) =>
  showsPayment(order) && awaitsCodConfirmation(order) && !isPaid(order);
