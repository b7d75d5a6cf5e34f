/*
 * Serves two request interfaces through one `transfer`, which swaps the made-up origin for the
 * sandbox's address and does a real fetch. `sendRequest` reports its answer as events that carry
 * the request's id, while `NativeRequest` puts it into the `NativeResponse` it was built with.
 * Both raise the same `underWay` count, so `isWaiting` covers them together.
 */
import { MADE_UP_ORIGIN } from '../../scripts/madeUpSettings';
import type { System } from './device';
import { SharedObject } from './expoModules';
import { LISTENERS, methods } from './methods';

interface Options {
  os: System;
  sandboxUrl: string;
  emit(name: string, event: unknown): void;
  fail(problem: unknown): void;
}

interface Outgoing {
  method: string;
  headers: [string, string][] | Record<string, string>;
}

type Text = { string?: string };

/** React Native's and Expo's native requests. The made-up origin leads to the sandbox. */
export function createNetwork({ os, sandboxUrl, emit, fail }: Options) {
  let underWay = 0;
  let lastId = 0;

  async function transfer(url: string, { method, headers }: Outgoing, body?: string | Uint8Array | null) {
    const { origin, pathname, search } = new URL(url);
    // This relies on `fail` not returning: if it did, the request would still go to the sandbox,
    // under the foreign URL's path.
    if (origin !== MADE_UP_ORIGIN) fail(`The app called ${url}, which is none of its back ends`);
    underWay++;
    try {
      const response = await fetch(sandboxUrl + pathname + search, {
        method,
        // On a busy machine, the sandbox may close a kept connection just as it is used again.
        headers: [...new Headers(headers), ['connection', 'close']],
        body: body ? Buffer.from(body) : undefined,
      });
      return { response, text: await response.text() };
    } finally {
      // Runs after a failed fetch too; otherwise `isWaiting` would stay true for good. The body is
      // read before this, so a request counts until its text is complete.
      underWay--;
    }
  }

  async function answerXhr(id: number, url: string, request: Outgoing, data: Text) {
    const { response, text } = await transfer(url, request, data.string);
    emit('didReceiveNetworkResponse', [id, response.status, Object.fromEntries(response.headers), url]);
    emit('didReceiveNetworkData', [id, text]);
    emit('didCompleteNetworkResponse', [id, null]);
  }

  // Android's caller brings its own id, while iOS gets one from `lastId`. Neither awaits the
  // transfer, so a failure surfaces as an unhandled rejection and emits no events.
  const sendRequest = {
    android(method: string, url: string, id: number, headers: Outgoing['headers'], data: Text) {
      answerXhr(id, url, { method, headers }, data);
    },
    ios(request: Outgoing & { url: string; data: Text }, onId: (id: number) => void) {
      // The caller must know the id before the first event bearing it is emitted.
      onId(++lastId);
      answerXhr(lastId, request.url, request, request.data);
    },
  }[os];

  class NativeResponse extends SharedObject {
    /**
     * Unset until `start` resolves; before that the status is undefined and the header list is
     * empty.
     */
    answer?: { response: Response; text: string };
    get status() {
      return this.answer?.response.status;
    }
    get statusText() {
      return this.answer?.response.statusText;
    }
    get _rawHeaders() {
      return [...(this.answer?.response.headers ?? [])];
    }
    async text() {
      return this.answer?.text;
    }
  }

  class NativeRequest {
    constructor(private readonly response: NativeResponse) {}
    async start(url: string, request: Outgoing, body: Uint8Array | null) {
      this.response.answer = await transfer(url, request, body);
    }
    cancel() {}
  }

  return {
    isWaiting: () => underWay > 0,
    Networking: { ...LISTENERS, ...methods('abortRequest'), sendRequest },
    ExpoFetchModule: { NativeRequest, NativeResponse },
  };
}
