import { canonicalStringify } from '@apollo/client/cache';
import { isRecord } from '@/core/errors/isRecord';

interface Connection {
  edges: unknown[];
  pageInfo?: { currentPage?: number | null } | null;
}

export const isConnection = (value: unknown): value is Connection =>
  isRecord(value) && Array.isArray(value.edges);

export const rootFields = (answer: object): [name: string, value: unknown][] =>
  Object.entries(answer).filter(([name]) => name !== '__typename');

export const requestedPage = (variables: { page?: unknown } | undefined) =>
  typeof variables?.page === 'number' ? variables.page : 1;

/** Equal for requests that differ in nothing but the page. */
export const subjectOf = (variables: object | undefined) =>
  canonicalStringify({ ...variables, page: undefined });

export const hasSameContent = (one: object | undefined, other: object | undefined) =>
  canonicalStringify(one) === canonicalStringify(other);

/** Undefined after the last page, and when the answer does not say which page it is. */
export const nextPageOf = (info?: { currentPage: number | null; hasNextPage: boolean } | null) =>
  info?.hasNextPage && info.currentPage ? info.currentPage + 1 : undefined;

export function heldPage(answer: object): number {
  const root = rootFields(answer)[0]?.[1];
  return (isConnection(root) && root.pageInfo?.currentPage) || 1;
}

/** The later answer, with the held edges before its own. */
export function appendPage<Answer extends object>(held: Answer, later: Answer): Answer {
  const [name, root] = rootFields(later)[0] ?? [];
  const heldRoot = rootFields(held)[0]?.[1];
  if (!name || !isConnection(root) || !isConnection(heldRoot)) return later;
  return { ...later, [name]: { ...root, edges: [...heldRoot.edges, ...root.edges] } };
}
