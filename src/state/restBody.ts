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
