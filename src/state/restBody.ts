export interface RestBody<Data> {
  readonly data: Data;
}

export interface PageMeta {
  readonly page: number;
  /** Absent until a first page has arrived. */
  readonly total?: number;
}

export interface PagedBody<Entry> extends RestBody<readonly Entry[]> {
  readonly meta: PageMeta;
}

/** Where a banner or a brand leads, in the form that `jump` reads. */
export interface RestTarget {
  readonly type: string;
  readonly url: string;
  readonly value: unknown;
}

/** For lists that screens walk while they draw: null is an empty one, and anything else fails the request. */
export function asList<Entry>(list: readonly Entry[] | null): readonly Entry[] {
  if (list !== null && !Array.isArray(list)) throw new TypeError('The answer holds no list');
  return list ?? [];
}

/** The legacy API may send an amount as text. Undefined when it holds no number. */
export function asAmount(value: unknown): number | undefined {
  const amount = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  return typeof amount === 'number' && Number.isFinite(amount) ? amount : undefined;
}

export function withList<Entry>(body: RestBody<readonly Entry[] | null>): RestBody<readonly Entry[]> {
  return { ...body, data: asList(body.data) };
}
