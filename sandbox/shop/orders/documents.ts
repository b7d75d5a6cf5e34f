/*
 * Writes invoices and warranty cards as lines of text and hands them out by ticket. The builders
 * derive everything from the order, and publishDocument stores the result in the shop's map and
 * returns a link. What is stored is the finished text, so later changes to the order do not reach
 * a published document.
 */
import { randomUUID } from 'node:crypto';
import dayjs from 'dayjs';
import { DAY } from '../catalogue/seed';
import { notFound, ShopError } from '../ShopError';
import { defineState, type Shop } from '../shop';
import { statusOf, totalOf } from './lifecycle';
import type { Order, OrderLine } from './Order';
import { STATUSES } from './statuses';

interface OrderDocument {
  fileName: string;
  title: string;
  lines: string[];
}

/**
 * The voucher is missing here because it is subtracted, and invoiceOf writes it as a row of its
 * own.
 */
const COST_NAMES = [
  ['shipping', 'Biaya Pengiriman'],
  ['additional', 'Biaya Tambahan'],
  ['insurance', 'Proteksi Pengiriman'],
  ['dropship', 'Biaya Dropship'],
] as const;

/**
 * A line that says nothing about warranty counts as having a year's.
 */
const hasCard = ({ warranty = 'year' }: OrderLine) => warranty === 'year';

/**
 * Runs from when the order was placed, not from when it was paid or completed.
 */
const warrantyEndOf = (order: Order) => order.createdAt + 365 * DAY;

/**
 * No warranty gives null, while an open-ended one gives an object without an end date or a
 * download.
 */
export function guaranteeOf(order: Order, line: OrderLine) {
  if (line.warranty === 'none') return null;
  return { expiredAt: hasCard(line) ? warrantyEndOf(order) : null, isDownloadable: hasCard(line) };
}

const dateOf = (time: number) => dayjs.unix(time).format('DD/MM/YYYY');

/**
 * Fills 80 columns, the width of the invoice's dashed rule: 62 for the label and 18 for the
 * amount. Cutting the label at 60 leaves at least two spaces after it. 150000 is written as
 * Rp150.000.
 */
const row = (label: string, amount: number) =>
  label.slice(0, 60).padEnd(62) + `Rp${amount.toLocaleString('id-ID')}`.padStart(18);

const headOf = (order: Order) => [
  `Kode Pesanan : ${order.code}`,
  `Tanggal      : ${dateOf(order.createdAt)}`,
];

export const invoiceOf = (order: Order): OrderDocument => ({
  fileName: `${order.code}.pdf`,
  title: 'Invoice Torvak',
  lines: [
    ...headOf(order),
    `Status       : ${STATUSES[statusOf(order)].name}`,
    '',
    ...order.lines.map(({ sku, quantity, price }) =>
      row(`${quantity} x ${sku.product.name}`, quantity * price.bottom),
    ),
    ...COST_NAMES.filter(([cost]) => order.costs[cost]).map(([cost, name]) => row(name, order.costs[cost])),
    ...(order.costs.voucher ? [row('Diskon Voucher', -order.costs.voucher)] : []),
    '-'.repeat(80),
    row('Total', totalOf(order)),
  ],
});

/** For one SKU, or for all the lines that have a card. */
export function warrantyCardOf(order: Order, skuCode: string): OrderDocument {
  if (statusOf(order) !== 'completed') {
    throw new ShopError('ORDER_NOT_COMPLETED', 'Kartu garansi tersedia setelah pesanan selesai.');
  }
  // An empty skuCode selects every line with a card. A SKU in the order that has no card ends as
  // not found, like one that was never ordered.
  const lines = order.lines.filter((line) => hasCard(line) && (!skuCode || line.sku.id === skuCode));
  if (lines.length === 0) throw notFound('Kartu garansi tidak ditemukan.');
  return {
    fileName: `Garansi_${order.code}${skuCode && `_${skuCode}`}.pdf`,
    title: 'Kartu Garansi Torvak',
    lines: [
      ...headOf(order),
      `Berlaku s.d. : ${dateOf(warrantyEndOf(order))}`,
      '',
      ...lines.map(({ sku }) => `${sku.id}  ${sku.product.name}`),
    ],
  };
}

const published = defineState(() => new Map<string, OrderDocument>());

/** A phone's download manager sends no token, so the address itself is the secret. */
export function publishDocument(shop: Shop, document: OrderDocument): string {
  const ticket = randomUUID();
  published(shop).set(ticket, document);
  return `${shop.origin}/documents/${document.fileName}?t=${ticket}`;
}

/**
 * Only the ticket is looked up; the file name in the link plays no part.
 */
export function requireDocument(shop: Shop, ticket: string): OrderDocument {
  const document = published(shop).get(ticket);
  if (!document) throw notFound('Dokumen tidak ditemukan.');
  return document;
}
