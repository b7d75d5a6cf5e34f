import type { SearchData } from '@/navigation/params/catalogue';
import {
  type FilterChoice,
  type FilterData,
  hasChosenBrands,
  hasPriceBound,
  sharedChoices,
} from '../context/FilterData';

export interface ActiveChip {
  field: keyof FilterData;
  text: string;
  /** 0 draws no badge. */
  count: number;
}

/** Stock locations that the list no longer offers are not shown. */
export function activeChipsOf(
  filter: FilterData,
  search: SearchData | null,
  offeredStocks: readonly FilterChoice[] | undefined,
): ActiveChip[] {
  const stockCount = sharedChoices(offeredStocks, filter.stocks).length;
  const chip = (field: ActiveChip['field'], isSet: boolean | undefined, text = '', count = 0) =>
    isSet && text ? [{ field, text, count }] : [];
  return [
    ...chip('category', true, filter.category?.name),
    ...chip('price', hasPriceBound(filter), 'Harga', 1),
    ...chip('stocks', stockCount > 0, 'Lokasi Barang', stockCount),
    ...chip('showSkuReady', filter.showSkuReady, 'Hanya yang tersedia'),
    ...chip('brands', hasChosenBrands(filter, search), 'Brand', filter.brands?.length),
    ...chip('colors', Boolean(filter.colors?.length), 'Warna', filter.colors?.length),
  ];
}

export function withoutField(filter: FilterData, field: keyof FilterData): FilterData {
  const { [field]: _removed, ...rest } = filter;
  return rest;
}
