/*
 * Picks the price a customer pays from the tiers of a SKU and words it for sharing. `priceEntryOf`
 * gathers the figures, which `shareTextOf` then turns into one of two offers.
 */
import { amountToPay } from '@/features/product/model/productRules';
import { MemberType } from '@/graphql/generated/schema';
import { calculateDiscount, formatRupiah } from '@/i18n/money';
import type { SkuPrice } from './pageTypes';

/** What a member of that tier pays. A flash sale without a price of its own keeps the tier's. */
export function priceEntryOf(
  prices: readonly SkuPrice[],
  tier?: MemberType | null,
  eventPrice?: number | null,
) {
  const priceFor = (type?: MemberType | null) => prices.find(({ memberType }) => memberType === type);
  // Guests and tiers without an entry fall back to the retail price. With no retail entry either,
  // `price` is undefined and `otherPrices` holds the whole list.
  const price = priceFor(tier) ?? priceFor(MemberType.RetailOnline);
  const normalPrice = price?.top ?? undefined;
  // Null and 0 both count as no flash sale price: with a tier price of 899,000, an event price of
  // 500,000 wins, while 0 leaves 899,000.
  const discountPrice = eventPrice && eventPrice > 0 ? eventPrice : (amountToPay(price) ?? undefined);
  return {
    price,
    normalPrice,
    discountPrice,
    objDiscount: calculateDiscount(normalPrice ?? 0, discountPrice ?? 0),
    otherPrices: prices.filter(({ memberType }) => memberType !== price?.memberType),
  };
}

export type PriceEntry = ReturnType<typeof priceEntryOf>;

/**
 * Both prices must be present and not 0. A pair of 800,000 and 800,000 is no discount.
 */
export const isDiscounted = ({
  normalPrice,
  discountPrice,
}: Record<'normalPrice' | 'discountPrice', number | null | undefined>) =>
  Boolean(normalPrice && discountPrice) && normalPrice !== discountPrice;

export function shareTextOf(entry: PriceEntry, about: { name: string; siteName: string; link: string }) {
  const price = formatRupiah(entry.discountPrice);
  const offer = isDiscounted(entry)
    ? `Diskon ${entry.objDiscount.discount}% dengan Harga ${price}. Langsung Pesan Sekarang. Stok Terbatas.`
    : `Harga Spesial ${price} Langsung Pesan Sekarang. Stok Terbatas`;
  return `Belanja ${about.name} di ${about.siteName}. ${offer} ${about.link}`;
}
