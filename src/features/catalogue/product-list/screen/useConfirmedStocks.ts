import { useRef } from 'react';
import { type FilterChoice, type FilterData, joinIds, sharedChoices } from '../context/FilterData';
import { useFilterData } from '../context/ProductListProvider';

/** Which of the chosen stock locations may be sent: those applied and not since dropped from the offer. */
export function useConfirmedStocks() {
  const { stocks = [] } = useFilterData();
  const confirmed = useRef<readonly FilterChoice[]>([]);
  const awaitsOffer = useRef(false);

  return {
    /** Null when none of the chosen locations is confirmed. */
    joinedIds: () => joinIds(sharedChoices(stocks, confirmed.current)),

    confirm(applied: FilterData) {
      confirmed.current = applied.stocks ?? [];
      awaitsOffer.current = true;
    },

    takeOffer(offered: readonly FilterChoice[]) {
      if (confirmed.current.length === 0) confirmed.current = stocks;
      else if (awaitsOffer.current) confirmed.current = sharedChoices(offered, confirmed.current);
      awaitsOffer.current = false;
    },

    /** @returns the chosen locations that outlast the change */
    changeBranch() {
      const kept = sharedChoices(stocks, confirmed.current);
      confirmed.current = stocks;
      return kept;
    },
  };
}
