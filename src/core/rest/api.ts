import type { AxiosError, AxiosInstance, AxiosRequestConfig, AxiosResponse, AxiosStatic } from 'axios';
import { AppSettings } from '@/config/AppSettings';
import { withoutGaps } from './withoutGaps';

type Problem = 'CLIENT_ERROR' | 'SERVER_ERROR' | 'TIMEOUT_ERROR' | 'NETWORK_ERROR' | 'CANCEL_ERROR';

/** How every legacy call ends; none of them throws. */
export interface ApiResponse<Body = unknown> {
  ok: boolean;
  /** Null when no answer arrived. */
  status: number | null;
  data?: Body;
  problem: Problem | null;
  duration: number;
  config: AxiosRequestConfig;
}

export interface ApiRequest extends AxiosRequestConfig {
  /** It only reads, or sets a value, so a second time changes nothing: when its answer is lost, it is sent again. */
  isRepeatable?: boolean;
  /** It only reads, as a GET does, so it is sent again however late. */
  isRead?: boolean;
}

interface ApiHooks {
  onRequest?: (request: ApiRequest) => void;
  onResponse?: (response: ApiResponse) => void;
  /** Makes the transfer, and may repeat it. Anything but a refusal that it rejects with counts as no answer. */
  send?: (request: ApiRequest) => Promise<AxiosResponse>;
}

let library: AxiosStatic | undefined;

/** Evaluated for the first request, which leaves after the first screen is drawn. */
function axios(): AxiosStatic {
  library ??= require('axios').default as AxiosStatic;
  return library;
}

export const isAxiosError = (error: unknown): error is AxiosError => axios().isAxiosError(error);

let baseURL = AppSettings.apiURL;
const headers: Record<string, string | undefined> = {
  'Cache-Control': 'no-cache, no-store',
  'Content-Type': 'application/json',
  Accept: 'application/json',
};
let instance: AxiosInstance | undefined;
let hooks: ApiHooks = {};

/** The client of the legacy REST API. */
export const api = {
  /** The bare transport: a request sent here is neither logged nor recovered, so a re-sending cannot loop. */
  get axiosInstance() {
    instance ??= axios().create({ baseURL, timeout: AppSettings.apiTimeout, headers });
    return instance;
  },

  setBaseURL(url: string) {
    baseURL = url;
    instance = undefined;
  },

  /** Undefined takes the header away. */
  setHeader(name: string, value: string | undefined) {
    headers[name] = value;
    instance = undefined;
  },

  install(installed: ApiHooks) {
    hooks = installed;
  },

  async request<Body = unknown>(request: ApiRequest): Promise<ApiResponse<Body>> {
    const startedAt = Date.now();
    hooks.onRequest?.(request);
    const outcome = await transfer(request);
    const response = { ...outcome, duration: Date.now() - startedAt };
    hooks.onResponse?.(response);
    return response;
  },
};

async function transfer(request: ApiRequest) {
  try {
    return answered(await (hooks.send ?? api.axiosInstance.request)(request));
  } catch (error) {
    return failed(error, request);
  }
}

/** It comes from a gateway, or from whoever a redirect led to. The shop itself may not even have seen the call. */
const isWebPage = (body: unknown) => typeof body === 'string' && body.trimStart().startsWith('<');

function answered({
  status,
  data,
  config,
}: AxiosResponse): Omit<ApiResponse<AxiosResponse['data']>, 'duration'> {
  if (isWebPage(data)) return { ok: false, status: null, problem: 'NETWORK_ERROR', config };
  const ok = status >= 200 && status < 300;
  const problem = status >= 500 ? 'SERVER_ERROR' : 'CLIENT_ERROR';
  const body = data === '' ? undefined : withoutGaps(data);
  return { ok, status, data: body, problem: ok ? null : problem, config };
}

function failed(error: unknown, request: AxiosRequestConfig): ReturnType<typeof answered> {
  if (isAxiosError(error) && error.response) return answered(error.response);
  return { ok: false, status: null, problem: transportProblem(error), config: request };
}

export function transportProblem(error: unknown): Problem {
  const code = isAxiosError(error) ? error.code : undefined;
  if (code === 'ECONNABORTED' || code === 'ETIMEDOUT') return 'TIMEOUT_ERROR';
  return code === 'ERR_CANCELED' ? 'CANCEL_ERROR' : 'NETWORK_ERROR';
}
