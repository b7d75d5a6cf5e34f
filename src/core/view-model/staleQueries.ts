import type { DocumentNode } from '@apollo/client';
import { countAbsences } from './appReturns';
import { readTogether } from './sharedReads';

interface Write {
  /** What it changes of its queries' answers, or else all of them. */
  about: readonly string[] | undefined;
  isOvertaken: boolean;
}

const isSameThing = ({ about: one }: Write, { about: other }: Write) =>
  !one || !other || one.some((id) => other.includes(id));

/** What is known of one query's answer, whatever its variables. */
class Freshness {
  /** How often it may have changed, and how often it had when the answer in the cache was asked for. */
  changes = 0;
  changesAtRead = 0;
  absencesAtRead = 0;
  readonly runningWrites = new Set<Write>();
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
      freshness.changes += 1;
      for (const reread of [...freshness.readers]) reread();
    }
  });
}

export const isStale = (query: DocumentNode) => freshnessOf(query).changesAtRead < freshnessOf(query).changes;

/** How often the customer had been away when the answer in the cache was asked for. */
export const absencesAtRead = (query: DocumentNode) => freshnessOf(query).absencesAtRead;

export const isBeingChanged = (query: DocumentNode) => freshnessOf(query).runningWrites.size > 0;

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
  const { changes } = freshness;
  const absences = countAbsences();
  return {
    /** The shop may have answered before a change, which the answer would then undo. */
    isOvertaken: () => freshness.changes !== changes,
    succeed() {
      freshness.changesAtRead = changes;
      freshness.absencesAtRead = absences;
    },
  };
}

/** An answer says all there is to know of the `updated` queries, and nothing of the `outdated` ones. */
export function beginWrite(
  outdated: readonly DocumentNode[],
  updated: readonly DocumentNode[] = [],
  about?: readonly string[],
) {
  const before = updated.map(freshnessOf).map((freshness) => ({ freshness, changes: freshness.changes }));
  const changed = [...outdated, ...updated].map(freshnessOf);
  const own: Write = { about, isOvertaken: false };
  for (const { runningWrites } of changed) {
    for (const earlier of runningWrites) earlier.isOvertaken ||= isSameThing(earlier, own);
    runningWrites.add(own);
  }
  for (const watcher of writeWatchers) watcher();

  return {
    /** Whether a newer write about the same thing has begun. */
    isOvertaken: () => own.isOvertaken,
    /** @returns whether the answer may go to the cache */
    end(hasAnswer = false): boolean {
      // Nothing tells which of two crossing writes the shop took first.
      const isReliable = hasAnswer && before.every(({ freshness, changes }) => freshness.changes === changes);
      for (const { freshness } of before) freshness.changes += 1;
      markStale(...outdated, ...(isReliable ? [] : updated));
      for (const { runningWrites } of changed) runningWrites.delete(own);
      for (const watcher of writeWatchers) watcher();
      return isReliable;
    },
  };
}

/** For a REST write, which bypasses the cache: the queries are stale once it has ended, in whatever way. */
export function outdating<Result>(stale: readonly DocumentNode[], call: Promise<Result>): Promise<Result> {
  const write = beginWrite(stale);
  return call.finally(() => write.end());
}
