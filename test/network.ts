import { setImmediate as nextTurn } from 'node:timers/promises';

declare const nodeFetch: typeof fetch;

/** Where the application looks for the sandbox when no setting says otherwise. */
export const DEFAULT_ORIGIN = 'http://127.0.0.1:4100';

let sandboxUrl: string | undefined;
const underWay = new Set<Promise<Response>>();

/** Each test file has its sandbox on a port of its own; without one, the network is down. */
export function routeNetworkTo(url: string | undefined): void {
  sandboxUrl = url;
}

const send: typeof fetch = async (input, init) => {
  const request = new Request(input instanceof Request ? input : String(input), init);
  if (!sandboxUrl || !request.url.startsWith(DEFAULT_ORIGIN)) throw new TypeError('Network request failed');

  const response = await nodeFetch(request.url.replace(DEFAULT_ORIGIN, sandboxUrl), {
    method: request.method,
    headers: request.headers,
    body: request.body ? await request.arrayBuffer() : undefined,
    signal: request.signal,
  }).catch((error) => {
    throw request.signal.aborted ? error : new TypeError('Network request failed');
  });
  // Parsed here, so that the records are plain objects of the test's own realm.
  return Object.assign(response, { json: async () => JSON.parse(await response.text()) });
};

export const testFetch: typeof fetch = (input, init) => {
  const answer = send(input, init).finally(() => underWay.delete(answer));
  underWay.add(answer);
  return answer;
};

/** Waits until every request has its answer, those that an answer sets off included. */
export async function networkAtRest(): Promise<void> {
  do {
    await Promise.allSettled(underWay);
    await nextTurn();
  } while (underWay.size > 0);
}
