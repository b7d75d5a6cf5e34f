import type { DocumentNode } from '@apollo/client';
import { canonicalStringify } from '@apollo/client/cache';

let reads: { query: DocumentNode; key: string; answer: Promise<unknown> }[] | undefined;

/** The screens that `prompt` makes ask the same thing share one request. */
export function readTogether(prompt: () => void): void {
  const outer = reads;
  reads ??= [];
  try {
    prompt();
  } finally {
    reads = outer;
  }
}

export function shareRead<Answer>(
  query: DocumentNode,
  variables: object | undefined,
  send: () => Promise<Answer>,
): Promise<Answer> {
  if (!reads) return send();
  const key = canonicalStringify({ ...variables });
  const same = reads.find((read) => read.query === query && read.key === key);
  // One query has one type of answer.
  if (same) return same.answer as Promise<Answer>;
  const answer = send();
  reads.push({ query, key, answer });
  return answer;
}
