import type { ApolloCache } from '@apollo/client';

let clearings = 0;

/**
 * Forgets every cached answer. Use this, not the client's `clearStore`, which fails the requests
 * in flight and cuts off the screens that follow the cache.
 */
export function clearCache(cache: ApolloCache<unknown>): void {
  clearings += 1;
  void cache.reset({ discardWatches: false });
}

/** Gives a test of whether the cache has been cleared since now. */
export function watchClearing(): () => boolean {
  const before = clearings;
  return () => clearings !== before;
}
