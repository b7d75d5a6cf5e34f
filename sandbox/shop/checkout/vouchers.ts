/*
 * Keeps the voucher terms and works out what a code takes off an order. `judgeVoucher` returns
 * either the terms or the error that explains a refusal, without throwing, so a caller can show
 * the reason or ignore it. `discountOf` ignores it and turns the terms into an amount, and
 * `describeVouchers` puts the same table into words.
 */
import type { Member } from '../members';
import { ShopError } from '../ShopError';

export const VOUCHERS = {
  product: 'HEMAT25',
  large: 'HEMAT500',
  shipping: 'ONGKIR12',
  courierBound: 'KILATESOK',
  verifiedPhone: 'HPBARU',
  minimumPrice: 'SEJUTA',
} as const;

interface Voucher {
  offGoods?: number;
  offShipping?: number;
  courierCode?: string;
  needsVerifiedPhone?: boolean;
  minimumPrice?: number;
}

/**
 * The keys must be upper case, because `judgeVoucher` upper-cases what was typed before it looks
 * here.
 */
const TERMS = new Map<string, Voucher>([
  [VOUCHERS.product, { offGoods: 25_000 }],
  [VOUCHERS.large, { offGoods: 500_000 }],
  [VOUCHERS.shipping, { offShipping: 12_000 }],
  [VOUCHERS.courierBound, { offShipping: 20_000, courierCode: 'kilat-esok' }],
  [VOUCHERS.verifiedPhone, { offGoods: 15_000, needsVerifiedPhone: true }],
  [VOUCHERS.minimumPrice, { offGoods: 100_000, minimumPrice: 1_000_000 }],
]);

const rupiah = (amount: number) => `Rp${amount.toLocaleString('id-ID')}`;

export const describeVouchers = () =>
  [...TERMS].map(([code, { offGoods, offShipping, courierCode, needsVerifiedPhone, minimumPrice }]) => {
    // Terms a voucher lacks are undefined here and dropped by the filter below. KILATESOK reads:
    // up to Rp20.000 off the shipping, by the courier "kilat-esok".
    const terms = [
      offGoods && `${rupiah(offGoods)} off the goods`,
      offShipping && `up to ${rupiah(offShipping)} off the shipping`,
      courierCode && `by the courier "${courierCode}"`,
      needsVerifiedPhone && 'with a verified phone number',
      minimumPrice && `from ${rupiah(minimumPrice)}`,
    ];
    return { code, terms: terms.filter(Boolean).join(', ') };
  });

interface VoucherUse {
  member: Member;
  goodsTotal: number;
  isPickup: boolean;
  /** Empty while the customer has chosen no courier. */
  courierCode?: string | null;
}

/** The voucher's terms, or why it does not apply. */
export function judgeVoucher(code: string, use: VoucherUse): Voucher | ShopError {
  const voucher = TERMS.get(code.trim().toUpperCase());
  if (!voucher) return new ShopError('VOUCHER_CODE_INVALID', 'Kode voucher tidak ditemukan.');
  if (voucher.needsVerifiedPhone && !use.member.isPhoneVerified)
    return new ShopError('VOUCHER_CHECKOUT_PHONE_NOT_VERIFIED', 'Nomor HP belum diverifikasi.');
  // The minimum itself is enough: SEJUTA applies at 1,000,000 and is refused at 999,999. A voucher
  // without a minimum compares with 0.
  if (use.goodsTotal < (voucher.minimumPrice ?? 0))
    return new ShopError(
      'VOUCHER_MINIMUM_PRICE_INVALID',
      'Total belanja belum mencapai batas minimum voucher.',
    );
  if (voucher.offShipping && use.isPickup)
    return new ShopError(
      'VOUCHER_CHECKOUT_DELIVERY_INVOICE_TYPE_INVALID',
      'Voucher hanya untuk pesanan yang dikirim.',
    );
  // With no courier chosen yet the voucher passes, so this has to be judged again once there is
  // one.
  if (voucher.courierCode && use.courierCode && voucher.courierCode !== use.courierCode)
    return new ShopError('VOUCHER_CHECKOUT_DELIVERY_TYPE_INVALID', 'Voucher hanya untuk Kilat Esok Sampai.');
  return voucher;
}

/** Clients send along a code that was refused, and show no discount for it: the order goes without one. */
export function discountOf(code: string | null | undefined, use: VoucherUse, shipping = 0): number {
  const voucher = judgeVoucher(code ?? '', use);
  if (voucher instanceof ShopError) return 0;
  // Each part is capped by what it reduces, so neither can turn negative: HEMAT500 on goods of
  // 300,000 gives 300,000, and ONGKIR12 on shipping of 9,000 gives 9,000. Without a `shipping`
  // argument that part is 0.
  return Math.min(voucher.offGoods ?? 0, use.goodsTotal) + Math.min(voucher.offShipping ?? 0, shipping);
}
