import { type Costs, costRowsOf, pdfNameOf } from './detailRules';

test.each([
  ['https://shop.test/files/INV20230001.pdf?t=1', 'INV20230001.pdf'],
  ['https://shop.test/invoice-2023.pdf?t=1', '2023.pdf'],
  ['https://shop.test/report_pdf?x=1', 'report_pdf'],
  ['https://shop.test/a.pdf?next=b.pdf?', 'a.pdf'],
  ['https://shop.test/a/pdf?x', 'a_pdf'],
  ['https://shop.test/a\\pdf?x', 'a_pdf'],
  ['https://shop.test/a.pdf', undefined],
])('%s is saved as %s', (url, name) => {
  expect(pdfNameOf(url)).toBe(name);
});

const NO_COSTS: Costs = {
  totalInformation: { items: 0, shipping: 0, additional: 0, insurance: 0, dropship: 0, voucher: 0 },
  paymentInformation: { bankTransfer: null },
  totalBox: 1,
  items: [],
  totalAmount: 0,
  orderType: { id: 'ONLINE' },
};

test.each<[Partial<Costs>, string[]]>([
  [{}, []],
  [{ totalBox: 2 }, ['Total Box: 2 Box']],
  [{ items: [{ weight: 0.1 }, { weight: 0.2 }] }, ['Total Berat Pesanan: 300 gram']],
  [{ items: [{ weight: 1.1 }, { weight: 2.2 }] }, ['Total Berat Pesanan: 3.3 Kg']],
  [{ items: [{ weight: 2 }], orderType: { id: 'COD' } }, []],
  [{ items: [{ weight: 2 }], orderType: { id: 'DIRECT' } }, []],
  [
    {
      totalInformation: {
        items: 150000,
        shipping: 9000,
        additional: 0,
        insurance: 0,
        dropship: 0,
        voucher: -5000,
      },
      paymentInformation: { bankTransfer: { uniqueCode: { code: 23, total: 154023 }, bankAccounts: [] } },
    },
    ['Total Belanja: Rp150.000', 'Biaya Pengiriman: Rp9.000', 'Diskon Voucher: -Rp5.000', 'Kode Unik: Rp23'],
  ],
])('the cost rows of %j', (costs, rows) => {
  expect(costRowsOf({ ...NO_COSTS, ...costs }).map(({ label, value }) => `${label}: ${value}`)).toEqual(rows);
});
