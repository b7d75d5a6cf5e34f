import { useState } from 'react';
import { useDebounce } from '@/components/hooks/useDebounce';
import { DELAY_SEARCH_DURATION } from '@/config/constants';
import type { PurchaseHistoryFilter } from './historyFilter';

type Sheet = 'status' | 'date';

/** The applied filter, with the properties of the bar and of the two sheets that change it. */
export function useHistoryFilter() {
  const [filter, setFilter] = useState<PurchaseHistoryFilter>({});
  const [searchValue, setSearchValue] = useState('');
  const [labels, setLabels] = useState<Partial<Record<Sheet, string>>>({});
  // From a clearing until a sheet closes, as only an open sheet's choice can change.
  const [isReset, setReset] = useState(false);
  const [openSheet, setOpenSheet] = useState<Sheet>();

  const change = (changes: PurchaseHistoryFilter) => setFilter((held) => ({ ...held, ...changes }));
  const searchLater = useDebounce((search: string) => change({ search }), DELAY_SEARCH_DURATION);

  function apply(sheet: Sheet, changes: PurchaseHistoryFilter, label: string) {
    change(changes);
    setLabels((held) => ({ ...held, [sheet]: label }));
    close();
  }

  function clear() {
    searchLater.cancel();
    setFilter({});
    setSearchValue('');
    setLabels({});
    setReset(true);
  }

  function close() {
    setReset(false);
    setOpenSheet(undefined);
  }

  const sheetProps = (sheet: Sheet) => ({
    isVisible: openSheet === sheet,
    resetState: isReset,
    toggleModal: close,
  });

  return {
    filter,
    clear,
    bar: {
      searchValue,
      statusLabel: labels.status,
      dateLabel: labels.date,
      onsearchInput(text: string) {
        setSearchValue(text);
        searchLater(text);
      },
      onClear: clear,
      onPressStatusFilter: () => setOpenSheet('status'),
      onPressDateFilter: () => setOpenSheet('date'),
    },
    statusSheet: {
      ...sheetProps('status'),
      onPressApply: (type: PurchaseHistoryFilter['type'], status: string, label: string) =>
        apply('status', { type, status }, label),
    },
    dateSheet: {
      ...sheetProps('date'),
      onPressApply: (startDate: string, endDate: string, label: string) =>
        apply('date', { startDate, endDate }, label),
    },
  };
}
