import { useState } from 'react';
import { useOnChange } from '@/components/hooks/useOnChange';
import { ProductType } from '@/config/ProductType';
import type { MainfilterFragment } from '@/graphql/generated/operations';
import { useFilterCountData, useSearchData } from '../context/ProductListProvider';

interface Facets {
  /** The last unfiltered answer's, so that choosing narrows no offer of stocks, brands or colours. */
  initial?: MainfilterFragment;
  /** Offers the categories. */
  main?: MainfilterFragment;
  /** The last first page's. Later pages carry none. */
  latest?: MainfilterFragment;
  /** `initial` and `main` are another branch group's or search word's. */
  isStale?: boolean;
}

export function useFacets(type: ProductType, groupId: string | undefined) {
  const [facets, setFacets] = useState<Facets>({});
  const isUnfiltered = useFilterCountData() === 0;
  const followsEveryAnswer = type === ProductType.BEST_BUY || type === ProductType.RELATED;
  const outdate = () => setFacets((held) => ({ ...held, isStale: true }));
  useOnChange(groupId, outdate);
  useOnChange(useSearchData()?.keyword, outdate);

  const take = (latest: MainfilterFragment) =>
    setFacets(({ initial, main, isStale }) => {
      const isRenewed = isStale || isUnfiltered;
      return {
        initial: initial && !isRenewed ? initial : latest,
        main: main?.category.length && !isRenewed && !followsEveryAnswer ? main : latest,
        latest,
      };
    });

  return [facets, take] as const;
}
