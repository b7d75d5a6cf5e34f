import { AppSettings } from '@/config/AppSettings';
import { settings } from '@/config/settings';
import { BRANCH_HEADER, MemoizeKey } from '@/core/branch/MemoizeKey';
import { isRecord } from '@/core/errors/isRecord';
import { TransformErrorResponse } from '@/core/errors/TransformErrorResponse';
import { transformErrorCode } from '@/core/errors/transformError';
import { singleRefreshTokenRequest } from '@/core/session/identityRefresh';
import { LoginSelectors } from '@/core/session/login';
import { forSameMember } from '@/core/session/sessionWatch';
import { store } from '@/core/store/storeHandle';
import { fetchRead, fetchWrite } from './fetchWithDeadline';
import { isTokenRefusal } from './isTokenRefusal';
import type { RestResult } from './RestResult';
import { number, optional, record } from './readers';
import { isAway, untilAnswered } from './untilAnswered';
import { withoutGaps } from './withoutGaps';

const Method = { get: 'GET', post: 'POST', put: 'PUT', delete: 'DELETE', patch: 'PATCH' } as const;
type Method = (typeof Method)[keyof typeof Method];

type HeaderValues = Record<string, string>;

function headerBuilder() {
  const headers: HeaderValues = {};
  return {
    add(name: string, value: string | null | undefined) {
      if (name && value) headers[name.toLowerCase()] = value;
    },
    get: () => headers,
  };
}

const isProduction = () => AppSettings.environments === 'production';

function currentHeaders(own: HeaderValues): HeaderValues {
  const headers = headerBuilder();
  headers.add('Content-Type', 'application/json');
  headers.add('Cache-Control', 'no-cache, no-store');
  if (!isProduction()) headers.add('api-authorization', settings.basicAuthPW);
  headers.add(BRANCH_HEADER, MemoizeKey.get(MemoizeKey.BRANCH_ID));
  headers.add('authorization', LoginSelectors.getLoginToken(store.getState()));
  for (const [name, value] of Object.entries(own)) headers.add(name, value);
  return headers.get();
}

function urlCompose(baseUrl: string, path: string, query: object = {}): string {
  const parameters = Object.entries(query)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`);
  if (parameters.length === 0) return baseUrl + path;
  return `${baseUrl}${path}${path.includes('?') ? '&' : '?'}${parameters.join('&')}`;
}

const readMeta = optional(record({ page: number, limit: number, total: number }));

/** One transfer. A refusal is thrown as its body with `httpStatusCode` added. */
async function fetchRequest(
  fetch: typeof fetchRead,
  method: Method,
  baseUrl: string,
  path: string,
  headers: HeaderValues,
  data?: object,
): Promise<RestResult> {
  const isGet = method === Method.get;
  const response = await fetch(urlCompose(baseUrl, path, isGet ? data : undefined), {
    method,
    headers,
    body: isGet ? undefined : JSON.stringify(data),
  });
  const body = withoutGaps(JSON.parse(await response.text()));
  if (!response.ok) throw { ...body, httpStatusCode: response.status };
  return { data: body.data, meta: readMeta(body.meta), message: body.message };
}

// An answer that cannot be read counts as lost. A refusal is its body, which is no `Error`.
const isLost = (failure: unknown) =>
  failure instanceof Error || (isRecord(failure) && isAway(failure.httpStatusCode));

interface CallOptions {
  headers?: HeaderValues;
  /** It only reads, so it is sent again when its answer is lost. */
  isRepeatable?: boolean;
}

async function call(method: Method, path: string, data?: object, options: CallOptions = {}) {
  const { headers = {}, isRepeatable = method === Method.get } = options;
  const baseUrl = isProduction() ? AppSettings.apiURL : AppSettings.apiStagingURL;
  const fetch = isRepeatable ? fetchRead : fetchWrite;
  const send = () => fetchRequest(fetch, method, baseUrl, path, currentHeaders(headers), data);
  const run = () =>
    forSameMember((hasEnded) =>
      untilAnswered(send, (failure) => isRepeatable && isLost(failure) && !hasEnded(), isRepeatable),
    );
  // The token that was sent, not the one held by then: a refresh that ended meanwhile needs no second one.
  const token = LoginSelectors.getLoginToken(store.getState());
  try {
    return await run().catch(async (failure: unknown) => {
      // A guest has no session that could be over.
      if (!token || !isRecord(failure) || !isTokenRefusal(failure.httpStatusCode, failure)) throw failure;
      await singleRefreshTokenRequest(token);
      return run();
    });
  } catch (failure) {
    throw transformErrorCode(TransformErrorResponse(failure));
  }
}

/** The client of the version-2 REST services. Its calls reject with an `AppError`. */
export const RestClient = {
  create: () => ({
    get: (path: string, query?: object) => call(Method.get, path, query),
    post: (path: string, body?: object, headers?: HeaderValues) => call(Method.post, path, body, { headers }),
    /** A POST that only reads. */
    ask: (path: string, body: object) => call(Method.post, path, body, { isRepeatable: true }),
    put: (path: string, body?: object, headers?: HeaderValues) => call(Method.put, path, body, { headers }),
    patch: (path: string, body?: object, headers?: HeaderValues) =>
      call(Method.patch, path, body, { headers }),
    delete: (path: string, data?: object) => call(Method.delete, path, data),
  }),
};
