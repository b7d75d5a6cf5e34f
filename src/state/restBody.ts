import { list, number, optional, type Read, type Reader, record, text, unread } from '@/core/rest/readers';

export interface RestBody<Data> {
  readonly data: Data;
}

/** For the list that is an answer's point: null is an empty one, and anything else fails the request. */
export function rows<Entry>(entry: Reader<Entry>): Reader<readonly NonNullable<Entry>[]> {
  return (value) => {
    if (value !== null && !Array.isArray(value)) throw new TypeError('The answer holds no list');
    return list(entry)(value);
  };
}

/** For an answer whose content nobody reads. */
export const anyBody = record({ data: unread });
export type AnyBody = Read<typeof anyBody>;

export const listBody = <Entry>(entry: Reader<Entry>) => record({ data: rows(entry) });

export interface PagedBody<Entry> extends RestBody<readonly Entry[]> {
  readonly meta?: { readonly page?: number; readonly total?: number };
}

export const pagedBody = <Entry>(entry: Reader<Entry>): Reader<PagedBody<NonNullable<Entry>>> =>
  record({ data: rows(entry), meta: optional(record({ page: number, total: number })) });

export const TARGET = { type: text, url: text, value: unread };
/** Where a banner or a brand leads, in the form that `jump` reads. */
export const target = record(TARGET);
export type RestTarget = Read<typeof target>;
