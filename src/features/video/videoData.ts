/*
 * Gives the video feed its data types and its two operations, one that loads videos and one that
 * reports views.
 */
import { createGraphqlViewModel } from '@/core/view-model/createGraphqlViewModel';
import type { ViewModelListener } from '@/core/view-model/ViewModel';
import {
  VideoShoppingListDetailDocument,
  type VideoShoppingListDetailQuery,
  ViewVideoShoppingDocument,
} from '@/graphql/generated/operations';

/**
 * Derived from the query's result, so a field has to be selected in the query before code can read
 * it here.
 */
export type Video = VideoShoppingListDetailQuery['allVideoShopping']['edges'][number];
export type VideoSku = Video['skus'][number];

export function useVideoShoppingListDetail(listener: ViewModelListener<Video[]>) {
  return createGraphqlViewModel({ service: VideoShoppingListDetailDocument, listener });
}

export function useViewVideoShopping() {
  return createGraphqlViewModel({ service: ViewVideoShoppingDocument });
}
