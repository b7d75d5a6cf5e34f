import { useState } from 'react';
import { useOnChange } from '@/components/hooks/useOnChange';
import { ProductType } from '@/config/ProductType';
import type { MainfilterFragment } from '@/graphql/generated/operations';
import { useFilterCountData, useSearchData } from '../context/ProductListProvider';

interface Facets {
  /** The least filtered answer's, so that choosing narrows no offer of stocks, brands or colours. */
  initial?: MainfilterFragment;
  /** Offers the categories. */
  main?: MainfilterFragment;
  /** The last first page's. Later pages carry none. */
  latest?: MainfilterFragment;
  /** How many filters `initial` came with. Absent while it is missing, or another branch group's or search word's. */
  filterCount?: number;
}

export function useFacets(type: ProductType, groupId: string | undefined) {
  const [facets, setFacets] = useState<Facets>({});
  const filterCount = useFilterCountData();
  const followsEveryAnswer = type === ProductType.BEST_BUY || type === ProductType.RELATED;
  const outdate = () => setFacets((held) => ({ ...held, filterCount: undefined }));
  useOnChange(groupId, outdate);
  useOnChange(useSearchData()?.keyword, outdate);

  const take = (latest: MainfilterFragment) =>
    setFacets((held) => {
      const isWider = held.filterCount === undefined || filterCount < held.filterCount;
      return {
        initial: isWider ? latest : held.initial,
        main: isWider || followsEveryAnswer || !held.main?.category.length ? latest : held.main,
        latest,
        filterCount: isWider ? filterCount : held.filterCount,
      };
    });

  return [facets, take] as const;
}
