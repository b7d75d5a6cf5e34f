import { createGraphqlViewModel } from '@/core/view-model/createGraphqlViewModel';
import type { OperationOptions } from '@/core/view-model/useOperation';
import { GetHomeDataDocument, type GetHomeDataQuery } from '@/graphql/generated/operations';
import type { HomeDataTypesListItem } from '@/graphql/generated/schema';

export type HomeData = GetHomeDataQuery['getHomeData'];

type Field<Name extends keyof HomeData> = NonNullable<HomeData[Name]>;

export type HomeAnnouncement = Field<'announcement'>[number];
export type SideBanner = Field<'banner'>['side'][number];
/** A slide, a value item or a category: a picture that leads to a screen. */
export type HomeLink = Field<'torvakValue'>[number];
export type LongBanner = Field<'longBanner'>;
export type SearchTerm = Field<'mostSearch'>[number];
export type HomeParade = Field<'parade'>;
export type VideoThumbnail = Pick<Field<'videoShopping'>[number], 'id' | 'title' | 'thumbnailUrl'>;

/** The sections of the first screenful, which are asked for behind the splash screen. */
export const TOP_SECTIONS: readonly HomeDataTypesListItem[] = [
  'ANNOUNCEMENT',
  'BANNER',
  'TORVAK_VALUE',
  'PARADE',
];

/** The server fills only the field of the type that is asked for. A failure is silent. */
export function useGetHomeData(options: Pick<OperationOptions, 'isPublic'> = {}) {
  return createGraphqlViewModel({
    service: GetHomeDataDocument,
    param: { ...options, fetchPolicy: 'no-cache' },
  });
}
