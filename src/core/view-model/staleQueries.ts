import type { DocumentNode } from '@apollo/client';
import { watchSession } from '@/core/session/sessionWatch';
import { readTogether } from './sharedReads';

/** What the writes have done to one query, whatever its variables. */
class Freshness {
  version = 0;
  readVersion = 0;
  begunWrites = 0;
  endedWrites = 0;
  /** The number of the last-sent write that has ended. */
  newestEnded = 0;
  readonly readers = new Set<() => void>();
}

const queries = new WeakMap<DocumentNode, Freshness>();
const writeWatchers = new Set<() => void>();

function freshnessOf(query: DocumentNode): Freshness {
  const freshness = queries.get(query) ?? new Freshness();
  queries.set(query, freshness);
  return freshness;
}

/** The open screens read these queries again, and the cache answers none of them until a read has succeeded. */
export function markStale(...stale: DocumentNode[]): void {
  readTogether(() => {
    for (const freshness of stale.map(freshnessOf)) {
      freshness.version += 1;
      for (const reread of [...freshness.readers]) reread();
    }
  });
}

export const isStale = (query: DocumentNode) => freshnessOf(query).readVersion < freshnessOf(query).version;

export const isBeingChanged = (query: DocumentNode) =>
  freshnessOf(query).endedWrites < freshnessOf(query).begunWrites;

export function onStale(query: DocumentNode, reread: () => void): () => void {
  const { readers } = freshnessOf(query);
  readers.add(reread);
  return () => void readers.delete(reread);
}

/** Reports the beginning and the end of every write. */
export function onWrite(watcher: () => void): () => void {
  writeWatchers.add(watcher);
  return () => void writeWatchers.delete(watcher);
}

export function beginRead(query: DocumentNode) {
  const freshness = freshnessOf(query);
  const { version } = freshness;
  return {
    isOutdated: () => freshness.version !== version,
    succeed() {
      freshness.readVersion = version;
    },
  };
}

export function beginWrite(changed: readonly DocumentNode[]) {
  const hasMemberLeft = watchSession();
  const turns = changed.map(freshnessOf).map((freshness) => {
    freshness.begunWrites += 1;
    return { freshness, turn: freshness.begunWrites, endedBefore: freshness.endedWrites };
  });
  for (const watcher of writeWatchers) watcher();

  return {
    hasMemberLeft,
    /** Another write has ended meanwhile, and nothing tells which of the two the shop took first. */
    isCrossed: () => turns.some(({ freshness, endedBefore }) => freshness.endedWrites > endedBefore),
    /** That other write was sent after this one. */
    isOvertaken: () => turns.some(({ freshness, turn }) => freshness.newestEnded > turn),
    end(stale: readonly DocumentNode[]) {
      for (const { freshness, turn } of turns) {
        freshness.endedWrites += 1;
        freshness.newestEnded = Math.max(freshness.newestEnded, turn);
      }
      if (!hasMemberLeft()) markStale(...stale);
      for (const watcher of writeWatchers) watcher();
    },
  };
}

/** For a REST write, which bypasses the cache: the queries are stale once it has ended, in whatever way. */
export function outdating<Result>(stale: readonly DocumentNode[], call: Promise<Result>): Promise<Result> {
  const write = beginWrite(stale);
  return call.finally(() => write.end(stale));
}
