/*
 * Lists the payment rules with their banks, and gives one rule by its id. Both routes read the
 * same converted table, but the single rule is given to members and the list to anyone.
 */
import { Router } from 'express';
import { type Area, json } from '../http/area';
import { PAYMENT_RULES } from '../shop/banks';
import { notFound } from '../shop/ShopError';
import { requireMember } from '../shop/tokens';

/**
 * Converted once when the module loads and then shared between requests, so handlers must not
 * modify these records.
 */
const REST_RULES = PAYMENT_RULES.map(({ id, name, banks }) => ({
  IDPaymentRule: id,
  Name: name,
  methods: banks.map((bank) => ({ IDBank: bank.id, Name: bank.name })),
}));

export const paymentMethodsArea: Area = {
  routes: Router()
    .get(
      '/v1.6/payment-methods',
      json(() => ({ data: { payment_method: REST_RULES } })),
    )
    .get(
      '/v1.6/payment-methods/:id',
      json(({ params }, context) => {
        // The returned member is not needed; the call stands here for its refusal of requests
        // without one, before the rule is looked up.
        requireMember(context);
        const rule = REST_RULES.find(({ IDPaymentRule }) => IDPaymentRule === Number(params.id));
        if (!rule) throw notFound('Metode pembayaran tidak ditemukan.');
        return { data: rule };
      }),
    ),
};
