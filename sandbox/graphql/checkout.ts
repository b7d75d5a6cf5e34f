/*
 * Serves the checkout: courier quotes, the check for cash on delivery, vouchers and the placing of
 * orders. Basket items become priced lines through `linesOf`, which needs the member, so none of
 * these operations works for a guest. The order mutations share one wrapper, `placing`, and differ
 * only in the function that makes the sale. A request at the counter stands apart, because it
 * answers no order.
 */
import type {
  MutationCheckoutSsdArgs,
  MutationGetCheckoutCodDataArgs,
  MutationGetOnlineDataArgs,
  MutationValidateCheckoutVoucherArgs,
} from '../../src/graphql/generated/schema';
import type { Area, Context } from '../http/area';
import { knownRegion } from '../shop/addresses';
import { findBranch, ONLINE_BRANCH } from '../shop/branches';
import { linesOf, subtotalOf, weightOf } from '../shop/checkout/basket';
import { quotesFor } from '../shop/checkout/couriers';
import { setInvoiceTerms } from '../shop/checkout/invoiceTerms';
import {
  orderAsDropship,
  orderByCod,
  orderByCourier,
  orderDeal,
  orderForPickup,
  requestAtCounter,
  requireCodBand,
} from '../shop/checkout/ordering';
import { requireOutlet } from '../shop/checkout/outlets';
import type { Buyer, closeSale } from '../shop/checkout/sales';
import { judgeVoucher } from '../shop/checkout/vouchers';
import { findRegion } from '../shop/regions';
import { ShopError } from '../shop/ShopError';
import { requireMember } from '../shop/tokens';
import { toOrder } from './orderViews';

/**
 * `Buyer` demands a member, so it is taken with `requireMember`, not with the optional lookup the
 * catalogue uses.
 */
const buyerOf = (context: Context): Buyer => ({ shop: context.shop, member: requireMember(context) });

/**
 * Builds a resolver from a function that places an order. The buyer is settled before `place`
 * runs, and the order is converted for the schema afterwards. `Input` is inferred from the
 * function passed in, which ties the request body to it.
 */
const placing =
  <Input>(place: (buyer: Buyer, input: Input) => ReturnType<typeof closeSale>) =>
  ({ requestBody }: { requestBody: Input }, context: Context) => {
    const { order, depositActivityId } = place(buyerOf(context), requestBody);
    return { depositActivityId, order: toOrder(context.shop, order) };
  };

export const checkoutArea: Area = {
  resolvers: {
    getOnlineData: ({ requestBody: input }: MutationGetOnlineDataArgs, context) => {
      const weightKg = weightOf(linesOf(context.shop, requireMember(context), input.items));
      // A missing or unknown outbound branch falls back to the online branch. The address counts
      // as pinned only when both coordinates are given.
      const quotes = quotesFor({
        from: findBranch(input.outboundBranchId) ?? ONLINE_BRANCH,
        to: knownRegion(findRegion(input.regionId)),
        weightKg,
        isPinned: Boolean(input.latitude && input.longitude),
      });
      // `fee` is the price per charged kilogram and `totalFee` the whole price: 45,000 for 3 kg
      // gives 15,000. The first is rounded, so 50,000 for 3 kg gives 16,667, and multiplying back
      // does not always return the total.
      const list = quotes.map((quote) => ({
        code: quote.code,
        name: `${quote.company} ${quote.service}`,
        day: quote.days,
        fee: Math.round(quote.fee / quote.chargedKg),
        totalFee: quote.fee,
        totalWeight: quote.chargedKg,
        information: quote.information,
        warningCode: quote.warning,
      }));
      // This is the weight of the goods, whereas `totalWeight` in a quote is the weight that
      // courier charges for.
      return { list, totalWeight: weightKg };
    },
    getCheckoutCodData: ({ requestBody: input }: MutationGetCheckoutCodDataArgs, context) =>
      requireCodBand(linesOf(context.shop, requireMember(context), input.items), findRegion(input.regionId)),
    validateCheckoutVoucher: ({ requestBody: input }: MutationValidateCheckoutVoucherArgs, context) => {
      const member = requireMember(context);
      // Vouchers name the SKU `skuCode`, while the basket functions expect `id`.
      const items = input.items.map(({ skuCode, quantity }) => ({ id: skuCode, quantity }));
      const voucher = judgeVoucher(input.voucherCode, {
        member,
        goodsTotal: subtotalOf(linesOf(context.shop, member, items)),
        isPickup: requireOutlet(input.optionId ?? '').way === 'PICKUP',
        courierCode: input.deliveryTypeCode,
      });
      // `judgeVoucher` returns its refusal as a value, so it has to be thrown here to reach the
      // client as an error.
      if (voucher instanceof ShopError) throw voucher;
      // A voucher may lower the goods, the shipping or both; the part it does not touch is
      // answered as 0.
      return {
        deliveryTypeCode: voucher.courierCode,
        discountDeliveryPrice: voucher.offShipping ?? 0,
        discountSkuPrice: voucher.offGoods ?? 0,
      };
    },
    checkoutOnlineStandard: placing(orderByCourier),
    checkoutOnlineDropship: placing(orderAsDropship),
    checkoutPickup: placing(orderForPickup),
    checkoutEvent: placing(orderDeal),
    checkoutCOD: placing(orderByCod),
    // Does not use `placing`, since there is no order to convert. Reaching the return is what
    // success means; a refusal has to be thrown.
    checkoutSsd: ({ requestBody }: MutationCheckoutSsdArgs, context) => {
      requestAtCounter(buyerOf(context), requestBody);
      return { isSuccess: true };
    },
  },
  controls: { setInvoiceTerms },
};
