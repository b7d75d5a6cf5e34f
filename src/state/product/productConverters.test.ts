/*
 * Checks the product converters and the last seen list without a store or a shop. One sample
 * detail is read by `productDetail`, so the converters receive the same shape as a real answer
 * gives, and the card test builds its item from it.
 */
import { AppSettings, WebUrlHolder } from '@/config/AppSettings';
import { withLastSeen } from './lastSeen';
import { fromComingSoonToProductUi, fromProductFlashSaleResponseToUi } from './productCardConverters';
import { fromProductDetailResponseToUi } from './productDetailConverter';
import { launchEntry, productDetail } from './restProduct';

/**
 * A `discount_price` of 0 means no discount: the price to pay is expected to stay at 200,000.
 */
const detail = productDetail({
  IDItem: 7,
  IDColor: 2,
  sku: 'KETTLE',
  price: 200_000,
  discount_price: 0,
  url: 'item/kettle',
  watched: false,
  color: [
    { IDColor: 1, color: { Name: 'Hitam' } },
    { IDColor: 2, color: { Name: 'Putih' } },
  ],
  product: {
    IDProduct: 3,
    Name: 'Teko',
    Weight: '1.50',
    Rating: 9,
    Guarantee: '1 Tahun',
    Overview: '<img src="/upload/a.png"><img src="/upload2/b.png">',
    Video: 'https://youtu.be/abcdefghijk',
  },
});

test('a product detail is flattened, and each upload keeps its own folder', () => {
  const { webUrl } = WebUrlHolder;
  // `IDColor` 2 picks 'Putih', the rating of 9 is halved to 4.5, and '1.50' loses its trailing
  // zero.
  expect(fromProductDetailResponseToUi(detail)).toMatchObject({
    nameProduct: 'Teko - Putih',
    discountPrice: 200_000,
    isDiscountShow: false,
    amountRating: 4.5,
    weight: '1.5',
    url: `${webUrl}/item/kettle`,
    youtubeEmbed: `${AppSettings.youtubeEmbed}abcdefghijk`,
    description: `<img src="${webUrl}/upload/a.png"><img src="${webUrl}/upload2/b.png">`,
  });
  // Without a product each field still has a value a screen can use.
  expect(fromProductDetailResponseToUi(null)).toMatchObject({ IDItem: '', url: '', weight: '0', images: [] });
});

test('cards carry rupiah texts, grams and the group name', () => {
  const item = { ...detail, discount_price: 150_000, group: { name: 'Teko Listrik', code: 'TL-1' } };
  // 150,000 instead of 200,000 is 25 percent off, and 1.5 becomes 1500 grams. The entry has no
  // launch date, hence the fixed text.
  expect(fromComingSoonToProductUi(launchEntry({ Name: 'Teko', Weight: 1.5, item }))).toMatchObject({
    oldPrice: 'Rp200.000',
    newPrice: 'Rp150.000',
    objDiscount: { discount: 25 },
    weightGram: 1500,
    date: 'Coming Soon',
  });
  const sale = { Quota: 9, RealQty: 4, Qty: 5, FlashsalePrice: 99_000, Item: item };
  expect(fromProductFlashSaleResponseToUi(sale).title).toBe('Teko Listrik - TL-1');
});

// Product 6 is new and pushes out 1, the oldest. Product 2 is known, so it moves to the end and
// nothing is lost.
test.each([
  [6, [2, 3, 4, 5, 6]],
  [2, [1, 3, 4, 5, 2]],
])('seeing product %i leaves the last five as %j', (id, expected) => {
  const list = [1, 2, 3, 4, 5].map((each) => ({ id: each, imageUrl: '' }));
  expect(withLastSeen(list, { id, imageUrl: '' }).map((entry) => entry.id)).toEqual(expected);
});
