import { createGraphqlViewModel } from '@/core/view-model/createGraphqlViewModel';
import { GetCategoryListDocument, type GetCategoryListQuery } from '@/graphql/generated/operations';

export type CategoryListItem = GetCategoryListQuery['getCategoryList'][number];

/** A recommendation's target is the one with the fewest fields, so every other fits this type. */
export type CategoryTarget = CategoryListItem['categories'][number]['appScreen'];

export interface CategoryEntry {
  name: string;
  appScreen: CategoryTarget;
}

export const pathOf = (entry: CategoryEntry | undefined) => entry?.appScreen?.value?.path ?? '';

export function useGetCategory() {
  return createGraphqlViewModel({
    service: GetCategoryListDocument,
    param: { fetchPolicy: 'cache-first', isPublic: true },
  });
}
