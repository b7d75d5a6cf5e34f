/*
 * Describes how the customer can receive a set of lines: by courier, by pickup or by cash on
 * delivery. checkoutOptions calls storesOf for each way, which turns the outlets of the branches
 * into options through optionOf and ranks them. Availability comes from the same basket functions
 * that checkStock relies on, so what is offered here and what is accepted later follow one rule.
 * Apart from the announcements, nothing is kept between calls.
 */
import { type Branch, ONLINE_BRANCH } from '../branches';
import type { OrderLine } from '../orders/Order';
import { defineState, type Shop } from '../shop';
import { canServe, sellableAt, subtotalOf, weightOf } from './basket';
import { COD_BANDS, codBandOf } from './codFees';
import {
  allowsDropship,
  COD_OUTLET,
  DROPSHIP_FEE,
  type Outlet,
  outletsOf,
  storeNameOf,
  type Way,
} from './outlets';

const notices = defineState(() => ({
  announcements: ['Pesanan yang dibayar sebelum pukul 15.00 WIB dikirim pada hari yang sama.'],
}));

export function setAnnouncements(shop: Shop, announcements: string[]): void {
  notices(shop).announcements = announcements;
}

const WAY_TEXTS = { ONLINE: 'Dikirim ekspedisi', PICKUP: 'Ambil tanpa antri', COD: 'Diantar oleh kurir' };

function optionOf(shop: Shop, outlet: Outlet, lines: readonly OrderLine[]) {
  const { stockBranch, outboundBranch, storeBranch, isPreOrder } = outlet;
  // isEnabled asks for the full quantity, while stockValue tells what could be sold. With 3 wanted
  // and 2 on the shelf, the line is disabled and its stockValue is 2.
  const skuList = lines.map((line) => ({
    id: line.sku.id,
    isEnabled: canServe(shop, line, stockBranch),
    stockValue: sellableAt(shop, line, stockBranch),
    price: line.price.bottom,
    subtotal: subtotalOf([line]),
    weight: line.sku.product.weightKg,
    totalWeight: weightOf([line]),
  }));
  const totalDisabledSku = skuList.filter(({ isEnabled }) => !isEnabled).length;
  // A single sellable piece keeps the option open, even if no line can be served in full.
  const isEnabled = skuList.some(({ stockValue }) => stockValue > 0);
  return {
    id: outlet.id,
    type: isPreOrder ? 'PRE_ORDER' : 'STOCK',
    text: isPreOrder ? 'Pre Order (7-14 Hari)' : 'Tersedia',
    isEnabled,
    disabledText: isEnabled ? null : 'Semua produk kosong',
    warningText: totalDisabledSku > 0 ? `${totalDisabledSku} produk tidak dapat diproses` : null,
    outboundBranchId: outboundBranch?.id,
    stockBranchId: stockBranch.id,
    stockBranchName: storeNameOf(stockBranch),
    legacy: {
      outboundBranchId: outboundBranch?.legacyId,
      salesBranchId: storeBranch.legacyId,
      stockBranchId: stockBranch.legacyId,
    },
    skuList,
    totalDisabledSku,
    totalEnabledSku: skuList.length - totalDisabledSku,
    totalSku: skuList.length,
  };
}

/** The stores that serve the most lines come first, and in each the option that does is selected. */
function storesOf(shop: Shop, way: Way, branches: readonly Branch[], lines: readonly OrderLine[]) {
  const isFarFromWarehouse = branches.some(({ groupId }) => groupId === 'makassar');
  return branches
    .flatMap((branch) => {
      const outlets = outletsOf(branch, way);
      // Leaves out a branch that does not offer this way. Without this, Math.max would get no
      // scores and return -Infinity.
      if (outlets.length === 0) return [];
      const options = outlets.map((outlet) => optionOf(shop, outlet, lines));
      // Half a line for short stock, which an edited quantity can still buy.
      const scores = options.map(({ totalEnabledSku, isEnabled }) => totalEnabledSku + (isEnabled ? 0.5 : 0));
      // With two lines, own stock that serves one scores 1.5 and a pre-order that serves both
      // scores 2.5, so the pre-order is selected. On a tie indexOf takes the first option, which
      // is the store's own stock.
      const score = Math.max(...scores);
      return {
        score,
        name: way === 'COD' ? 'Jakarta' : storeNameOf(branch),
        warning:
          isFarFromWarehouse && branch === ONLINE_BRANCH
            ? 'Dikirim dari Jakarta, ongkos kirim dapat lebih tinggi'
            : null,
        dropship: outlets.some(allowsDropship) ? { fee: DROPSHIP_FEE, isAllow: true } : null,
        options: options.map((option, index) => ({ ...option, isSelected: index === scores.indexOf(score) })),
      };
    })
    .sort((one, other) => other.score - one.score);
}

function selfRequestTypeOf(shop: Shop, branches: readonly Branch[], lines: readonly OrderLine[]) {
  const counters = branches.filter(
    ({ groupId, shoppingMethod }) => shoppingMethod.pickUpStore && groupId !== 'makassar',
  );
  if (counters.length === 0) return 'HIDE';
  // One piece of one line at one counter is enough for STOCK, whatever quantity was asked for.
  return counters.some((branch) => lines.some((line) => sellableAt(shop, line, branch) > 0))
    ? 'STOCK'
    : 'SOLD_OUT';
}

/** @param branches those within the customer's reach */
export function checkoutOptions(shop: Shop, branches: readonly Branch[], lines: readonly OrderLine[]) {
  const offer = (way: Way) => ({
    type: way,
    text: WAY_TEXTS[way],
    isEnabled: true,
    stores: storesOf(shop, way, branches, lines),
  });
  const hasCod = branches.some(({ groupId }) => groupId === 'jabodetabek');
  // Weighs just the lines that the COD outlet can serve in full. If there are none, the weight of
  // 0 selects the first band; from 150 kg on, no band is selected. The comparison by identity
  // below works because codBandOf returns the very object held in COD_BANDS.
  const band = codBandOf(weightOf(lines.filter((line) => canServe(shop, line, COD_OUTLET.stockBranch))));

  return {
    announcements: notices(shop).announcements,
    selfRequestType: selfRequestTypeOf(shop, branches, lines),
    online: offer('ONLINE'),
    pickup: offer('PICKUP'),
    cod: {
      ...offer('COD'),
      isEnabled: hasCod,
      disabledText: hasCod ? null : 'Tersedia di wilayah Jabodetabek',
      fees: COD_BANDS.map((known) => ({ ...known, isSelected: known === band })),
    },
  };
}
