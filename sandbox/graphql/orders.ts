/*
 * Lets members list, open and cancel their orders, and lets testers push orders along their road.
 * The resolvers look orders up through the signed-in member, then hand them to `toOrder` for the
 * answer. The controls work on the shop as a whole and involve no member.
 */
import type {
  MutationCancelOrderByCodeArgs,
  QueryAllOrdersArgs,
  QueryOrderByCodeArgs,
} from '../../src/graphql/generated/schema';
import type { Area } from '../http/area';
import { advance, cancelOrder, ROADS } from '../shop/orders/lifecycle';
import { allOrders, orderByCode, requireOrder, searchOrders } from '../shop/orders/orders';
import type { StatusId } from '../shop/orders/statuses';
import { requireMember } from '../shop/tokens';
import { toOrder, toStatus } from './orderViews';
import { connectionOf } from './paging';

/**
 * Cancelling is not a step on a road, so it is added as the last choice.
 */
const choicesOn = (road: StatusId[]) => [...road, 'cancelled' as const].map(toStatus);

const ORDER_TYPES = [
  { id: 'ONLINE', name: 'Online', status: choicesOn(ROADS.ONLINE) },
  { id: 'PICKUP', name: 'Pickup', status: choicesOn(ROADS.PICKUP) },
  { id: 'COD', name: 'COD', status: choicesOn(ROADS.COD) },
  { id: 'SERVICE', name: 'Customer Service', status: choicesOn(ROADS.SERVICE) },
  { id: 'DIRECT', name: 'Direct', status: [] },
];

export const ordersArea: Area = {
  resolvers: {
    allOrders: (args: QueryAllOrdersArgs, context) =>
      connectionOf(searchOrders(context.shop, requireMember(context), args), args, (order) =>
        toOrder(context.shop, order),
      ),
    allOrderStatusList: (_args, context) => {
      // Called only to refuse callers who are not signed in; the list is the same for everyone.
      requireMember(context);
      return { edges: ORDER_TYPES };
    },
    orderByCode: ({ code }: QueryOrderByCodeArgs, context) =>
      toOrder(context.shop, requireOrder(context.shop, requireMember(context), code)),
    cancelOrderByCode: ({ requestBody }: MutationCancelOrderByCodeArgs, context) => {
      const order = requireOrder(context.shop, requireMember(context), requestBody.code);
      // Must come before `toOrder`, or the answer would still show the order as it was.
      cancelOrder(context.shop, order);
      return toOrder(context.shop, order);
    },
  },
  controls: {
    advanceOrder: (shop, { code }: { code: string }) => advance(orderByCode(shop, code), shop.now()),
    advanceNewestOrder: (shop) => {
      // In a shop without orders `at(-1)` is undefined, and the control does nothing.
      const order = allOrders(shop).at(-1);
      if (order) advance(order, shop.now());
    },
  },
};
