import type { PagedBody, PageMeta } from './restBody';

export interface PageRequest {
  readonly page?: number | null;
  readonly limit?: number | null;
}

export const NO_PAGES = { data: [], meta: { page: 0 } } as const;

const positiveOr = (value: number | null | undefined, fallback: number) =>
  value && value > 0 ? value : fallback;

/** A request that names no page asks for the one after the stored page. */
export function pageQuery(request: PageRequest | undefined, stored: PageMeta, defaultLimit: number) {
  return {
    page: positiveOr(request?.page, stored.page + 1),
    limit: positiveOr(request?.limit, defaultLimit),
  };
}

/** An empty page does not advance the page counter, so it is asked for again later. */
export function withPage<Entry>(
  stored: PagedBody<Entry>,
  page: number,
  body: PagedBody<Entry>,
): PagedBody<Entry> {
  return {
    ...body,
    data: page > 1 ? [...stored.data, ...body.data] : body.data,
    meta: body.data.length > 0 ? body.meta : stored.meta,
  };
}
