import type { GetOnlineDataMutation } from '@/graphql/generated/operations';
import { amountText } from '@/i18n/money';
import { type TranslationKey, translate } from '@/i18n/translator';
import type { DeliveryFeeBand, DeliveryFeeItem } from '@/state/checkout/shippingFees';

type OnlineDataItem = GetOnlineDataMutation['getOnlineData']['list'][number];

/** One courier service, from either of the two sources. */
export interface Courier {
  code: string;
  name: string;
  days: number | string;
  totalFee: number;
  /** Kilograms charged, and the fee for one. */
  weight: number;
  rate?: number | null;
  /** It charges by weight band. */
  isRateHidden?: boolean;
  bands?: readonly DeliveryFeeBand[];
  /** HTML. */
  information?: string | null;
  /** Set when it cannot carry this parcel. */
  warningCode?: string | null;
}

/** A courier whose fee is missing is not free. */
const warningOf = (totalFee: number | null | undefined) => (typeof totalFee === 'number' ? null : 'NO_FEE');

export const fromDeliveryFee = (item: DeliveryFeeItem): Courier => ({
  code: item.delivery_type_code ?? '',
  name: [item.DeliveryServiceName, item.DeliveryTypeName].filter(Boolean).join(' '),
  days: item.Day ?? 1,
  totalFee: item.TotalFee ?? 0,
  weight: item.TotalWeight ?? 1,
  rate: item.Fee,
  isRateHidden: item.IsHideFee,
  bands: item.ExtraData?.flatMap(({ PriceList }) => PriceList ?? []),
  information: item.Information,
  warningCode: warningOf(item.TotalFee),
});

export const fromOnlineData = ({ day, totalFee, totalWeight, fee, ...item }: OnlineDataItem): Courier => ({
  ...item,
  days: day ?? 1,
  totalFee: totalFee ?? 0,
  weight: totalWeight ?? 1,
  rate: fee,
  warningCode: item.warningCode || warningOf(totalFee),
});

/** Only the shop's own courier has any. */
export const ownCourierBands = (couriers: readonly Courier[] = []) =>
  couriers.flatMap(({ bands }) => bands ?? []);

export const daysText = ({ days }: Courier) => `${days} ${translate('cart.day')}`;

export const rateText = ({ weight, rate }: Courier) =>
  `${weight} ${translate('pembayaran.kilo').trim()} ${amountText(rate)}`;

const WARNINGS: Partial<Record<string, TranslationKey>> = {
  OVER_WEIGHT: 'shipment.overweight',
  OUT_OF_RANGE: 'shipment.out_of_range',
  PIN_POINT_REQUIRED: 'shipment.pin_point_required',
  NO_FEE: 'shipment.fee_unknown',
};

export function warningText({ warningCode }: Courier): string {
  const key = WARNINGS[warningCode ?? ''];
  return key ? translate(key) : '';
}
