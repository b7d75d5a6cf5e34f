import type { PagedBody, RestBody } from './restBody';

export interface PageRequest {
  readonly page?: number | null;
  readonly limit?: number | null;
}

export interface PageMeta {
  /** The last that had entries. */
  readonly page: number;
  readonly hasMore: boolean;
  readonly total?: number;
}

/** The pages that have arrived, joined. */
export interface Pages<Entry> extends RestBody<readonly Entry[]> {
  readonly meta: PageMeta;
}

export const NO_PAGES = { data: [], meta: { page: 0, hasMore: false } } as const;

const positiveOr = (value: number | null | undefined, fallback: number) =>
  value && value > 0 ? value : fallback;

/** A request that names no page asks for the one after the stored page. */
export function pageQuery(request: PageRequest | undefined, stored: PageMeta, defaultLimit: number) {
  return {
    page: positiveOr(request?.page, stored.page + 1),
    limit: positiveOr(request?.limit, defaultLimit),
  };
}

/** Without a total, or when entries were left out of the pages, only an empty page tells the end. */
export function withPage<Entry>(stored: Pages<Entry>, page: number, body: PagedBody<Entry>): Pages<Entry> {
  const data = page > 1 ? [...stored.data, ...body.data] : body.data;
  const isEmpty = body.data.length === 0;
  const hasMore = !isEmpty && data.length < (body.meta?.total ?? Number.POSITIVE_INFINITY);
  return { ...body, data, meta: { ...body.meta, page: isEmpty ? page - 1 : page, hasMore } };
}
