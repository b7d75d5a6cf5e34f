/*
 * Quotes delivery fees for a basket or a deal, and reports the insurance and partner details of an
 * invoice. For fees, the request's items become stock units, their total weight is priced between
 * a branch and a region, and the quotes are renamed to the fields of the older API. Both routes
 * call for a member first, and neither changes anything here.
 */
import { Router } from 'express';
import { type Area, json } from '../http/area';
import { knownRegion } from '../shop/addresses';
import { findBranchByLegacyId, ONLINE_BRANCH } from '../shop/branches';
import { findDeal } from '../shop/catalogue/events';
import { findSku, findSkuByLegacyId } from '../shop/catalogue/products';
import { weightOf } from '../shop/checkout/basket';
import {
  OWN_COURIER,
  OWN_COURIER_BANDS,
  ownCourierBandOf,
  type Quote,
  quotesFor,
} from '../shop/checkout/couriers';
import { insuranceOf, invoiceTerms } from '../shop/checkout/invoiceTerms';
import { findRegionByLegacyId } from '../shop/regions';
import { notFound } from '../shop/ShopError';
import type { Shop } from '../shop/shop';
import { requireMember } from '../shop/tokens';

interface FeesBody {
  branch_id?: number;
  region_id?: number;
  items?: { qty: number; item_id?: number; skuID?: string }[];
  event_id?: number;
}

/** Online and dropship. */
const COURIER_INVOICE_TYPES = [1, 6];

/**
 * An event id takes priority: its deal counts as one unit and `items` is ignored. Otherwise each
 * item is looked up by skuID first and by numeric item_id second.
 */
function parcelLines(shop: Shop, { event_id, items = [] }: FeesBody) {
  const asked = event_id
    ? [{ sku: findDeal(shop, event_id)?.deal.sku, quantity: 1 }]
    : items.map(({ qty, item_id = 0, skuID = '' }) => ({
        sku: findSku(skuID) ?? findSkuByLegacyId(item_id),
        quantity: qty,
      }));
  return asked.map(({ sku, quantity }) => {
    // One unknown product fails the whole request, rather than quoting for a parcel that is too
    // light.
    if (!sku) throw notFound('Produk tidak ditemukan.');
    return { sku, quantity };
  });
}

function toFeeItem(quote: Quote) {
  const isOwn = quote.code === OWN_COURIER;
  // Marks the band that matches the charged weight. The comparison is by identity, so
  // ownCourierBandOf has to return an entry of this same list, not a copy.
  const PriceList = OWN_COURIER_BANDS.map((band) => ({
    ...band,
    selected: band === ownCourierBandOf(quote.chargedKg),
  }));
  // Fee is the rounded price per charged kilogram: 25000 for 3 kg gives 8333. Multiplying it back
  // may miss the total, so TotalFee carries the exact amount. The band list goes out only for the
  // shop's own courier.
  return {
    DeliveryServiceName: quote.company,
    DeliveryTypeName: quote.service,
    delivery_type_code: quote.code,
    TotalFee: quote.fee,
    Fee: Math.round(quote.fee / quote.chargedKg),
    TotalWeight: quote.chargedKg,
    Day: quote.days,
    IsHideFee: isOwn,
    Information: quote.information ?? null,
    ExtraData: isOwn ? [{ PriceList }] : null,
  };
}

export const checkoutCostsArea: Area = {
  routes: Router()
    .post(
      '/v1.6/delivery-fees',
      json((request, context) => {
        requireMember(context);
        const body: FeesBody = request.body ?? {};
        const weightKg = weightOf(parcelLines(context.shop, body));
        // A branch that is missing or not found falls back to the online branch as the sender.
        const quotes = quotesFor({
          from: findBranchByLegacyId(Number(body.branch_id)) ?? ONLINE_BRANCH,
          to: knownRegion(findRegionByLegacyId(Number(body.region_id))),
          weightKg,
        });
        // Quotes with a warning are left out, so the list can be empty. total_weight is the
        // basket's weight, while each entry gives the weight its courier charges for.
        return {
          data: { list: quotes.filter(({ warning }) => !warning).map(toFeeItem), total_weight: weightKg },
        };
      }),
    )
    .get(
      '/v1.6/orders/invoice-information',
      json(({ query }, context) => {
        requireMember(context);
        const { shop } = context;
        // Query values are text, so the type is made a number before the comparison. Other types
        // are not sent by courier and get no insurance.
        const isSent = COURIER_INVOICE_TYPES.includes(Number(query.invoice_type));
        // A missing or unreadable cost becomes NaN, which `|| 0` turns into 0.
        const insurance = isSent ? insuranceOf(shop, Number(query.total_item_cost) || 0) : 0;
        const isPartner = invoiceTerms(shop).isHandledByKordavi;
        const invoice_information = {
          insurance_information: { is_insurance_show: insurance > 0, calculated_insurance: insurance },
          kordavi_data: {
            is_kordavi: isPartner,
            logo: isPartner ? `${shop.origin}/images/new/kordavi/logo.png` : null,
          },
        };
        return { data: { invoice_information } };
      }),
    ),
};
