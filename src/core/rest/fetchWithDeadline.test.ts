import { fetchRead, fetchWrite, isSilence } from './fetchWithDeadline';

const never = () => new Promise<never>(() => {});

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it.each([
  ['before it answers', never],
  ['in the middle of its answer', async () => Object.assign(new Response(), { text: never })],
])('gives up on a server that falls silent %s', async (_moment, server) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(server);

  const ended: unknown[] = [];
  for (const send of [fetchRead, fetchWrite]) send('https://shop.test').catch((error) => ended.push(error));

  await jest.advanceTimersByTimeAsync(20_000);
  expect(ended).toEqual([new TypeError('Network request failed')]);
  await jest.advanceTimersByTimeAsync(40_000);
  expect(ended.map(isSilence)).toEqual([true, true]);
});
