import { fetchWithDeadline } from './fetchWithDeadline';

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

  const outcome = fetchWithDeadline('https://shop.test').catch((error) => error);
  await jest.advanceTimersByTimeAsync(60_000);

  expect(await outcome).toEqual(new TypeError('Network request failed'));
});
