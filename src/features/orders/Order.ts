import type {
  AllOrderStatusListQuery,
  AllOrdersQuery,
  OrderDetailFragment,
  OrderLogByCodeQuery,
} from '@/graphql/generated/operations';
import { OrderTypeId } from '@/graphql/generated/schema';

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

export const awaitsCodConfirmation = ({ type, state }: OrderDetail) =>
  type?.id === OrderTypeId.Cod && state !== null && !state.isCompleted && !state.isCancelled;
