import { useMemo } from 'react';
import { FeatureFlags } from '@/config/FeatureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useGetProductParade } from '@/features/product/lists/olderHomeLists';
import { fromProductListGraphqlToProductUi } from '@/features/product/model/converters';
import type { ProductUi } from '@/features/product/model/ProductUi';
import { fromParadeToProductUi } from '@/features/product/model/restConverters';
import { ParadeHomeActions } from '@/state/home/parade';
import { TodaysDealActions } from '@/state/home/todaysDeal';
import type { ParadePeriod } from '../sections/countDown';

export interface OlderParade {
  title?: string;
  period: ParadePeriod;
  products: readonly ProductUi[];
}

const SOURCES = {
  parade: { productListType: 'LIMITED_DEAL', restRequest: ParadeHomeActions.paradeHomeRequest },
  todaysDeal: { productListType: 'TODAY_DEAL', restRequest: TodaysDealActions.todaysDealRequest },
} as const;

const inJakarta = (date: string, time: string) => `${date}T${time}+07:00`;

/** A parade in one shape, from GraphQL where prices are regional and from its REST slice otherwise. */
export function useOlderParade(kind: keyof typeof SOURCES) {
  const { productListType, restRequest } = SOURCES[kind];
  const dispatch = useAppDispatch();
  const slice = useAppSelector((state) => state[kind]);
  const [request, answer, { isFetching }] = useGetProductParade();
  const [section] = slice.payload.data;

  const parade = useMemo((): OlderParade | undefined => {
    if (FeatureFlags.regional_price) {
      if (!answer?.data.length) return undefined;
      return {
        title: answer.title,
        period: { startTimeStamp: answer.countdown?.start, endTimeStamp: answer.countdown?.end },
        products: answer.data.map(fromProductListGraphqlToProductUi),
      };
    }
    if (!section?.parade_items.length) return undefined;
    return {
      title: section.title,
      period: {
        startDate: inJakarta(section.start, section.start_time),
        endDate: inJakarta(section.end, section.end_time),
      },
      products: section.parade_items.map((entry) => fromParadeToProductUi(entry)),
    };
  }, [answer, section]);

  return FeatureFlags.regional_price
    ? { parade, isLoading: isFetching, reload: () => void request({ productListType }) }
    : { parade, isLoading: Boolean(slice.isFetching), reload: () => void dispatch(restRequest()) };
}
