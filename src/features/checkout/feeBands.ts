import { amountText, formatRupiah } from '@/i18n/money';
import type { FeeBand } from '@/navigation/params/checkout';

export const feeText = ({ fee, range }: FeeBand) =>
  range?.min && range.max ? `${formatRupiah(range.min)} - ${formatRupiah(range.max)}` : amountText(fee);

export const weightText = ({ weight }: Pick<FeeBand, 'weight'>) =>
  `${weight?.min ?? '-'} kg - ${weight?.max ?? '-'} kg`;
