/*
 * Checks which price a customer is shown, how the share text words it and how missing product
 * facts read. The tables share two price entries, one with a discount and one without, and each
 * row states just what it expects to differ.
 */
import type { MemberType } from '@/graphql/generated/schema';
import type { SkuPrice } from './pageTypes';
import { priceEntryOf, shareTextOf } from './priceRules';
import { productFactTexts } from './productFacts';

const tier = (memberType: MemberType, top: number, bottom: number | null): SkuPrice => ({
  memberType,
  name: memberType,
  top,
  bottom,
  promoName: null,
  promoEndAt: null,
  promoEndTimeRemaining: null,
});
/**
 * 101,000 off 1,000,000 is 10.1%, which the share text is expected to give as 11%.
 */
const retail = tier('RETAIL_ONLINE', 1_000_000, 899_000);
/**
 * Top and bottom are equal, so this tier has no discount and its share text takes the
 * special-price wording.
 */
const dealer = tier('DEALER', 800_000, 800_000);

// The dealer entry comes first in the list, which shows that a guest's price is found by tier and
// not by position. The last column holds the entries that were not used.
test.each([
  ['a guest', [dealer, retail], undefined, undefined, 899_000, [dealer]],
  ['a dealer', [dealer, retail], 'DEALER', undefined, 800_000, [retail]],
  ['a dealer without a price of that tier', [retail], 'DEALER', undefined, 899_000, []],
  [
    'goods without a discount price',
    [tier('RETAIL_ONLINE', 500_000, null)],
    undefined,
    undefined,
    500_000,
    [],
  ],
  ['a flash sale', [retail], undefined, 500_000, 500_000, []],
  ['a flash sale priced 0', [retail], undefined, 0, 899_000, []],
] as const)('the price for %s', (_case, prices, memberType, eventPrice, discountPrice, otherPrices) => {
  expect(priceEntryOf(prices, memberType, eventPrice)).toMatchObject({ discountPrice, otherPrices });
});

test.each([
  [undefined, 'Diskon 11% dengan Harga Rp899.000. Langsung Pesan Sekarang. Stok Terbatas.'],
  ['DEALER', 'Harga Spesial Rp800.000 Langsung Pesan Sekarang. Stok Terbatas'],
] as const)('the share text for tier %s', (memberType, offer) => {
  const about = { name: 'Teko', siteName: 'Toko.com', link: 'https://toko.com/teko' };
  expect(shareTextOf(priceEntryOf([retail, dealer], memberType), about)).toBe(
    `Belanja Teko di Toko.com. ${offer} https://toko.com/teko`,
  );
});

// A weight of 0 reads like a missing one, and warranty information is dropped when there is no
// warranty.
test.each([
  [{}, { warranty: 'Tidak Ada', weight: '-', dimensions: '-' }],
  [
    { warranty: 'No Warranty', warrantyInfo: 'Toko', weight: { value: 0, unit: 'kg' } },
    { warranty: 'Tidak Ada', weight: '-' },
  ],
  [
    { warranty: '1 Tahun', warrantyInfo: 'Toko', volume: { length: 3, width: 2, height: 1, unit: 'cm' } },
    { warranty: '1 Tahun (Toko)', dimensions: '3cm x 2cm x 1cm' },
  ],
])('the facts of %j', (facts, texts) => {
  expect(productFactTexts(facts)).toMatchObject(texts);
});
