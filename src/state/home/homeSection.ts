/*
 * Gives the home sections their shared idle state and a call that asks one endpoint for the
 * section named by `type`.
 */
import type { Endpoints } from '@/core/rest/endpoints';

export const IDLE_SECTION = { isFetching: null, isFailure: false, error: null } as const;

type SectionType = 'extension' | 'parade' | 'shop_by_brand' | 'shop_by_category' | 'todays_deal';

export function homeSection(type: SectionType) {
  // `_data` only holds its place, because the token comes third.
  return (api: Endpoints, _data: undefined, token: string | null) => api.getHomeScreenData({ type }, token);
}
