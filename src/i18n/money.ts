interface CurrencyOptions {
  /** Puts "Rp" in front. */
  withDenom?: boolean;
  unit?: string;
  signFirst?: boolean;
  precision?: number;
  delimiter?: string;
  separator?: string;
}

/** "1.250.000", or "Rp1.250.000" with `withDenom`. Empty when there is no amount. */
export function formatCurrency(value: number | null | undefined, options: CurrencyOptions = {}): string {
  if (typeof value !== 'number' || !Number.isFinite(value)) return '';
  const {
    withDenom = false,
    unit = withDenom ? 'Rp' : '',
    signFirst = withDenom,
    precision = 0,
    delimiter = '.',
    separator = ',',
  } = options;

  const magnitude = Math.abs(value).toFixed(precision);
  const [whole = '', decimals] = magnitude.split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, delimiter);
  const digits = decimals ? grouped + separator + decimals : grouped;
  const sign = value < 0 && Number(magnitude) > 0 ? '-' : '';
  return signFirst ? sign + unit + digits : unit + sign + digits;
}

export function formatRupiah(value: number | null | undefined): string {
  return formatCurrency(value, { withDenom: true });
}

/** An amount that could not be had must not read as free. */
export const amountText = (amount: number | null | undefined) => formatRupiah(amount) || '-';

/** The saving, and its share of the normal price as a percentage rounded up. */
export function calculateDiscount(normalPrice: number, finalPrice: number) {
  const difference = normalPrice - finalPrice;
  // Multiplied first: 7 / 100 * 100 lies just above 7 and would round up to 8.
  const discount = normalPrice ? Math.ceil((difference * 100) / normalPrice) : 0;
  return { difference, discount };
}
