/*
 * Lets a member report a bank transfer and cancel an order through the legacy REST paths. Both
 * routes pass the work to the shop's order modules and answer with the code of the order or
 * transfer concerned as invoice_code.
 */
import { Router } from 'express';
import { type Area, json } from '../http/area';
import { cancelOrder } from '../shop/orders/lifecycle';
import { ordersOf } from '../shop/orders/orders';
import { reportTransfer } from '../shop/orders/transfers';
import { notFound } from '../shop/ShopError';
import { requireMember } from '../shop/tokens';

export const orderPaymentsArea: Area = {
  routes: Router()
    .post(
      '/v1.6/orders/payment/confirmation',
      json(({ body }, context) => {
        // A request without a parsed body is passed on as an empty object, so reportTransfer does
        // not have to handle undefined.
        const { code } = reportTransfer(context.shop, requireMember(context), body ?? {});
        return { data: { invoice_code: code } };
      }),
    )
    .delete(
      '/v1.6/orders/:id',
      json(({ params }, context) => {
        const orders = ordersOf(context.shop, requireMember(context));
        // The search covers the member's own orders, so somebody else's order id gets the same 404
        // as an id that does not exist.
        const order = orders.find(({ legacyId }) => legacyId === Number(params.id));
        if (!order) throw notFound('Pesanan tidak ditemukan.');
        cancelOrder(context.shop, order);
        return { data: { invoice_code: order.code } };
      }),
    ),
};
