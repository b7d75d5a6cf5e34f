/*
 * Checks how raw product records become what a card shows: price texts, discount labels, stock and
 * launch dates. The tables feed small records to the GraphQL and REST converters, then read the
 * result directly or through `discountLabel`. The last tests cover the plain text of descriptions
 * and the stock rule for a SKU.
 */
import { NO_IMAGE } from '@/config/constants';
import { ProductType } from '@/config/ProductType';
import {
  type EventEntry,
  fromProductEventResponseToUi,
  fromProductListGraphqlToProductUi,
} from './converters';
import { checkStockAvailableProductSku, discountLabel, removeAllHtml } from './productRules';
import { fromComingSoonToProductUi, fromParadeToProductUi } from './restConverters';

const item = { IDItem: 7, sku: 'A1', price: 1000, discount_price: 900 };
const group = { branches: [{ id: 7 }] };

// 75 off 1000 is 7.5% and reads 8%. A normal price of 0, or one below the final price, shows no
// label; with no final price, the normal one is paid.
test.each([
  [{ top: 1000, bottom: 930 }, 'Rp930', '7%'],
  [{ top: 1000, bottom: 925 }, 'Rp925', '8%'],
  [{ top: 0, bottom: 930 }, 'Rp930', undefined],
  [{ top: 900, bottom: 930 }, 'Rp930', undefined],
  [{ top: 1000 }, 'Rp1.000', undefined],
])('the price %j reads %s with the discount %s', (price, priceFinal, label) => {
  const product = fromProductListGraphqlToProductUi({ price });
  expect([product.priceFinal, discountLabel(product)]).toEqual([priceFinal, label]);
});

// A discount price of 0 means none, just like a missing one: 1000 stays to be paid.
test.each([
  [900, 'Rp900', '10%'],
  [0, 'Rp1.000', undefined],
  [undefined, 'Rp1.000', undefined],
])('the older discount price %j reads %s with the discount %s', (discount_price, priceFinal, label) => {
  const product = fromParadeToProductUi({ item: { ...item, discount_price } });
  expect([product.priceFinal, discountLabel(product)]).toEqual([priceFinal, label]);
});

test('a discount given as text is compared as a number', () => {
  const labels = ['0', '40', '100', Number.NEGATIVE_INFINITY].map((discount) =>
    discountLabel({ priceNormal: 'Rp1', discount }),
  );
  expect(labels).toEqual([undefined, '40%', undefined, undefined]);
});

test('an event entry takes its discount only when the server names one, and a flash sale offers every entry', () => {
  // `isAvailable` is false here, so the flash sale's stock below can come only from the list type.
  const entry = {
    group: { name: 'Kabel Data', code: 'KD12' },
    price: { top: 1000, bottom: 850, discount: '0%' },
    variants: { variantColor: 'Biru' },
    isAvailable: false,
  } as EventEntry;
  expect(fromProductEventResponseToUi(entry, ProductType.EVENT)).toMatchObject({
    name: 'Kabel Data - KD12',
    imageUrl: NO_IMAGE.large,
    discount: 0,
    isStockAvailable: false,
    variants: { variant_color: 'Biru' },
  });
  // The server's 14% merely lets the discount through; the figure itself is worked out from 1000
  // and 850, which gives 15.
  const discounted = { ...entry, price: { top: 1000, bottom: 850, discount: '14%' } };
  expect(fromProductEventResponseToUi(discounted, ProductType.FLASH_SALE)).toMatchObject({
    discount: 15,
    isStockAvailable: true,
  });
});

// In the first row branch 2 is listed last yet comes out first, branch 9 is outside the group and
// is dropped, and the 3 pieces in branch 2 make up for none in 7.
test.each([
  [
    'the warehouse first',
    [{ IDBranch: 7, stock_item: 0 }, { IDBranch: 9 }, { IDBranch: 2, stock_item: 3 }],
    group,
    [2, 7],
    true,
  ],
  ['no count is no limit', [{ IDBranch: 7 }], group, [7], true],
  ['only elsewhere', [{ IDBranch: 9, stock_item: 5 }], group, [], false],
  ['no group', [{ IDBranch: 7, stock_item: 0 }], undefined, [], true],
])('branch stock: %s', (_name, stock, branchGroup, branches, isAvailable) => {
  const product = fromParadeToProductUi({ item, stock }, branchGroup);
  expect(product.closestStocks?.map(({ IDBranch }) => IDBranch)).toEqual(branches);
  expect(product.isStockAvailable).toBe(isAvailable);
});

// Far future and past dates keep the rows independent of the day they run. With no stock listed,
// only a date that has passed makes the entry available.
test.each([
  ['2999-01-01', [{ IDBranch: 2 }], '2999-01-01', false],
  [null, [{ IDBranch: 2 }], '', true],
  [null, [], '', false],
  ['2001-01-01', [], undefined, true],
])('a discovery entry arriving %s with stock %j', (date, stock, launchingDate, isStockAvailable) => {
  const entry = { Name: 'Kipas', item: { ...item, estimated_arrive_date: date, stock } };
  expect(fromComingSoonToProductUi(entry)).toMatchObject({ name: 'Kipas', launchingDate, isStockAvailable });
});

test('removeAllHtml keeps words apart and reads entities, also those escaped twice', () => {
  // `Indo` and `nesia` must join without a space although a tag parts them, while blocks are set
  // apart by one.
  const html =
    '<p>Buatan&nbsp;<b>Indo</b>nesia</p><h2>Fitur</h2><ul><li>5 &lt; 6<ul><li>&amp;ldquo;USB-C&amp;rdquo;</li></ul></li></ul>';
  expect(removeAllHtml(html)).toBe('Buatan Indonesia Fitur 5 < 6 “USB-C”');
});

test('a SKU is in stock unless every branch has exactly none', () => {
  const inStock = (...counts: (number | null)[]) =>
    checkStockAvailableProductSku({ stocks: counts.map((stockRemaining) => ({ stockRemaining })) });
  expect([inStock(0, null), inStock(0, 0), inStock()]).toEqual([true, false, false]);
});
