import type { Request } from 'express';

type Query = Request['query'];

export function textOf(query: Query, name: string): string {
  const value = query[name];
  return typeof value === 'string' ? value : '';
}

/** The body `{data, meta}` of the page that the query asks for. */
export function pageOf<Entry>(query: Query, entries: readonly Entry[]) {
  const page = Math.max(1, Number(query.page) || 1);
  const limit = Math.max(1, Number(query.limit) || 10);
  return {
    data: entries.slice((page - 1) * limit, page * limit),
    meta: { page, limit, total: entries.length },
  };
}
