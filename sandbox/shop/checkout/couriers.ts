/*
 * Prices a parcel for the delivery services and finds the one that a customer chose. quotesFor
 * derives a zone from sender and destination, rounds the weight up to whole kilograms and works
 * out fees and warnings from the two. A service that cannot carry the parcel stays in the list
 * with a warning, and requireQuote then refuses it. Quotes are computed afresh on each call.
 */
import type { CheckoutOnlineDataItemWarningCode } from '@/graphql/generated/schema';
import type { Branch } from '../branches';
import type { Region } from '../regions';
import { ShopError } from '../ShopError';

interface Parcel {
  from: Branch;
  to: Region;
  weightKg: number;
  isPinned?: boolean;
}

export interface Quote {
  code: string;
  company: string;
  service: string;
  days: string | null;
  chargedKg: number;
  fee: number;
  /** HTML. */
  information?: string;
  /** Why the service cannot carry the parcel. */
  warning?: CheckoutOnlineDataItemWarningCode;
}

/** 0 within the sender's area, 1 elsewhere on Java, 2 beyond. */
type Zone = 0 | 1 | 2;

const AROUND_JAKARTA = /^(Jakarta|Tangerang|Bekasi|Depok)/;
const JAVA = /^(DKI|DI Yogyakarta|Banten|Jawa)/;
const INSTANT_MAX_KG = 20;

export const isAroundJakarta = (city: string) => AROUND_JAKARTA.test(city);

function zoneOf({ from: { address }, to }: Parcel): Zone {
  // Two cities around Jakarta count as one area, so Jakarta to Depok is zone 0 although the names
  // differ. Within one city the zone is 0 on any island.
  if (address.locality === to.city || [address.locality, to.city].every(isAroundJakarta)) return 0;
  return JAVA.test(address.region) && JAVA.test(to.province) ? 1 : 2;
}

export const OWN_COURIER = 'torvak-kurir';

export const OWN_COURIER_BANDS = [
  { weight: { min: 1, max: 5 }, fee: 15_000 },
  { weight: { min: 6, max: 20 }, fee: 30_000 },
  { weight: { min: 21, max: 70 }, fee: 60_000 },
];

export const ownCourierBandOf = (kg: number) => OWN_COURIER_BANDS.find(({ weight }) => kg <= weight.max);

/** Every service, in the order in which clients list them: the own courier is the fourth. */
export function quotesFor(parcel: Parcel): Quote[] {
  const zone = zoneOf(parcel);
  // A begun kilogram is charged in full, and at least one: 2.3 kg is charged as 3, which makes
  // 27,000 for Kilat Reguler in zone 0.
  const chargedKg = Math.max(1, Math.ceil(parcel.weightKg));
  const byWeight = (rate: number) => ({ chargedKg, fee: rate * chargedKg });
  // Whole kilograms leave no gap between the bands, such as from 5 to 6. Above 70 there is no
  // band: the fee becomes 0, and the OVER_WEIGHT warning keeps that quote from being ordered.
  const band = ownCourierBandOf(chargedKg);
  const localOnly = zone > 0 ? 'OUT_OF_RANGE' : undefined;
  // A quote carries one warning, so they are ranked: weight before distance, and a missing pin
  // last.
  const instantWarning = chargedKg > INSTANT_MAX_KG ? 'OVER_WEIGHT' : localOnly;

  return [
    {
      code: 'kilat-reguler',
      company: 'Kilat',
      service: 'Reguler',
      days: (['1-2', '2-3', '4-7'] as const)[zone],
      ...byWeight(([9_000, 14_000, 38_000] as const)[zone]),
    },
    {
      code: 'kilat-esok',
      company: 'Kilat',
      service: 'Esok Sampai',
      days: null,
      ...byWeight(([18_000, 26_000, 64_000] as const)[zone]),
      information: 'Untuk pesanan yang dibayar sebelum <b>pukul 15.00 WIB</b>.',
    },
    {
      code: 'lintas-hemat',
      company: 'Lintas',
      service: 'Hemat',
      days: (['2-4', '3-5', '7-12'] as const)[zone],
      ...byWeight(([7_000, 11_000, 29_000] as const)[zone]),
    },
    {
      code: OWN_COURIER,
      company: 'Kurir',
      service: 'Torvak',
      days: '2',
      chargedKg,
      fee: band?.fee ?? 0,
      information: 'Jadwal antar dapat diatur melalui <a href="tel:0215550102">layanan pelanggan</a>.',
      warning: band ? localOnly : 'OVER_WEIGHT',
    },
    {
      code: 'sigap-instan',
      company: 'Sigap',
      service: 'Instan',
      days: '1',
      ...byWeight(25_000),
      warning: instantWarning ?? (parcel.isPinned ? undefined : 'PIN_POINT_REQUIRED'),
    },
  ];
}

export function requireQuote(parcel: Parcel, code: string): Quote {
  // An unknown code and a service with a warning end in the same error.
  const quote = quotesFor(parcel).find((each) => each.code === code && !each.warning);
  if (!quote)
    throw new ShopError('CHECKOUT_DELIVERY_TYPE_INVALID', 'Ekspedisi tidak tersedia untuk alamat ini.');
  return quote;
}
