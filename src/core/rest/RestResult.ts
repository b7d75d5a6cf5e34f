export interface RestMeta {
  page?: number;
  limit?: number;
  total?: number;
}

/** What a version-2 REST call resolves to. */
export interface RestResult<Data = unknown> {
  data: Data;
  meta?: RestMeta;
  message?: string;
}
