import { useState } from 'react';
import { useOnChange } from '@/components/hooks/useOnChange';
import { ProductType } from '@/config/ProductType';
import type { MainfilterFragment } from '@/graphql/generated/operations';

interface Facets {
  /** The first answer's, so that choosing narrows no offer of stocks, brands or colours. */
  initial?: MainfilterFragment;
  /** Offers the categories. */
  main?: MainfilterFragment;
  /** The last first page's. Later pages carry none. */
  latest?: MainfilterFragment;
  /** The stock locations of `initial` are another branch group's. */
  isStale?: boolean;
}

export function useFacets(type: ProductType, groupId: string | undefined) {
  const [facets, setFacets] = useState<Facets>({});
  const followsEveryAnswer = type === ProductType.BEST_BUY || type === ProductType.RELATED;
  useOnChange(groupId, () => setFacets((held) => ({ ...held, isStale: true })));

  const take = (latest: MainfilterFragment) =>
    setFacets(({ initial, main, isStale }) => ({
      initial: initial && !isStale ? initial : latest,
      main: main?.category.length && !followsEveryAnswer ? main : latest,
      latest,
    }));

  return [facets, take] as const;
}
