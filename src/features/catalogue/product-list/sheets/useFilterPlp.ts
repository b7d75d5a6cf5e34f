import { useState } from 'react';
import type { FilterChoice } from '../context/FilterData';
import { useAction, useFilterData, useSearchData } from '../context/ProductListProvider';
import {
  isSameCategory,
  NOTHING_PENDING,
  type PendingFilter,
  parseBound,
  pendingFromApplied,
  toggleBrand,
  toggleChoice,
  toggleStock,
} from './pendingFilter';

/** The choices applied, with the sheet's own over them. */
export function useFilterPlp(
  offeredBrands: readonly FilterChoice[] | undefined,
  initialCategoryId: string | null,
) {
  const filter = useFilterData();
  const search = useSearchData();
  const { setFilterData } = useAction();
  const applied = pendingFromApplied(filter, search, offeredBrands);
  // Only the changes are held, so an answer that comes while the sheet is open undoes none of them.
  const [changes, setChanges] = useState<Partial<PendingFilter>>({});
  const pending = { ...applied, ...changes };
  // Held here, so that it outlasts the brand sheet.
  const [brandSearchText, setBrandSearchText] = useState('');

  // Presses arrive with a delay, so each works on the choices as they are by then.
  const change = (changesOf: (now: PendingFilter) => Partial<PendingFilter>) =>
    setChanges((held) => ({ ...held, ...changesOf({ ...applied, ...held }) }));

  return {
    pending,
    brandSearchText,
    setBrandSearchText,
    choose: (changes: Partial<PendingFilter>) => change(() => changes),
    reset: () => setChanges(NOTHING_PENDING),
    apply: () => setFilterData(pending),
    pressStock: (stock: FilterChoice) => change((now) => toggleStock(now, stock)),
    pressReadyOnly: () => change((now) => ({ showSkuReady: !now.showSkuReady })),
    pressBrand: (brand: FilterChoice) => change((now) => ({ brands: toggleBrand(now.brands, brand) })),
    pressColor: (color: FilterChoice) => change((now) => ({ colors: toggleChoice(now.colors, color) })),
    pressCategory: (node: FilterChoice) =>
      change(({ category }) => ({
        category: isSameCategory(node, category) ? { name: '', path: initialCategoryId ?? undefined } : node,
      })),
    typeBound: (bound: 'min' | 'max', text: string) =>
      change((now) => ({ price: { ...now.price, [bound]: parseBound(text) } })),
  };
}
