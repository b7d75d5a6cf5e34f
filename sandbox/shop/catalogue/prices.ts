import type { Member } from '../members';
import type { Shop } from '../shop';
import { seededAt } from './seed';
import type { Sku } from './types';

type MemberType = Member['memberType'];

interface Price {
  memberType: MemberType;
  name: string;
  /** The normal price. */
  top: number;
  /** The price to pay. */
  bottom: number;
  promoName: string | null;
  promoEndAt: number | null;
  promoEndTimeRemaining: number | null;
}

const TIERS = {
  RETAIL_ONLINE: { name: 'Harga Retail', percentOff: 0 },
  DEALER: { name: 'Harga Dealer', percentOff: 4 },
  PARTNER: { name: 'Harga Partner', percentOff: 6 },
};

export const lessPercent = (amount: number, percent: number) =>
  Math.round((amount * (100 - percent)) / 10_000) * 100;

/** What a kind of member pays now. Guests, and SKUs without trade prices, get the retail price. */
export function priceOf(shop: Shop, sku: Sku, wanted: MemberType = 'RETAIL_ONLINE'): Price {
  const memberType = sku.hasTradePrices ? wanted : 'RETAIL_ONLINE';
  const endsAt = seededAt(shop) + (sku.promo?.seconds ?? 0);
  const promo = endsAt > shop.now() ? sku.promo : null;
  const isPromoOver = sku.promo !== null && promo === null;
  const retail = lessPercent(sku.normalPrice, isPromoOver ? 0 : sku.discountPercent);
  return {
    memberType,
    name: TIERS[memberType].name,
    top: sku.normalPrice,
    bottom: lessPercent(retail, TIERS[memberType].percentOff),
    promoName: promo?.name ?? null,
    promoEndAt: promo && endsAt,
    promoEndTimeRemaining: promo && endsAt - shop.now(),
  };
}

/** Every tier, retail first. */
export function pricesOf(shop: Shop, sku: Sku): Price[] {
  const tiers: MemberType[] = sku.hasTradePrices ? ['RETAIL_ONLINE', 'DEALER', 'PARTNER'] : ['RETAIL_ONLINE'];
  return tiers.map((tier) => priceOf(shop, sku, tier));
}

/** A price as lists and orders write it: the normal price is 0 unless there is a discount. */
export function toListPrice({ top, bottom }: Pick<Price, 'top' | 'bottom'>) {
  return { bottom, top: top > bottom ? top : 0, discount: `${Math.round(((top - bottom) / top) * 100)}%` };
}
