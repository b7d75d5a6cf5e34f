/*
 * Fetches the banners of a page through a GraphQL view model, which reports to the listener the
 * caller may pass.
 */
import { createGraphqlViewModel, type DataOf } from '@/core/view-model/createGraphqlViewModel';
import type { ViewModelListener } from '@/core/view-model/ViewModel';
import { GetPageBannerDocument, type GetPageBannerQuery } from '@/graphql/generated/operations';

export function useGetPageBanner(listener?: ViewModelListener<DataOf<GetPageBannerQuery>>) {
  return createGraphqlViewModel({ service: GetPageBannerDocument, listener });
}
