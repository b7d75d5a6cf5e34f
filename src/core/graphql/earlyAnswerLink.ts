import { ApolloLink, type FetchResult, fromPromise, toPromise } from '@apollo/client';
import { GraphQLErrorCode } from '@/core/errors/errorCodes';
import { errorRecords } from '@/core/errors/mapToError';

const FRESH_MS = 10_000;

/** The context of a query that is sent ahead of the screen that needs it. */
export const EARLY = { isEarly: true };

// An expired token would only be refused again, and the screen needs that refusal to wait for the new one.
const isWorthAskingAgain = ({ data, errors }: FetchResult) =>
  errors?.length
    ? errorRecords(errors).every(({ extensions }) => extensions?.code !== GraphQLErrorCode.TokenExpired)
    : !data;

/**
 * Hands an early query's answer, once, to the next request that is the same down to its headers, and so is that of
 * the same member and branch. One that has failed by then is forgotten, and the screen asks for itself.
 */
export function createEarlyAnswerLink() {
  const held = new Map<string, { answer: Promise<FetchResult>; sentAt: number }>();

  return new ApolloLink((operation, forward) => {
    for (const [key, { sentAt }] of held) if (Date.now() - sentAt >= FRESH_MS) held.delete(key);
    const { isEarly, headers } = operation.getContext();
    if (!isEarly && held.size === 0) return forward(operation);

    const key = JSON.stringify([operation.operationName, operation.variables, headers]);
    const early = held.get(key);
    if (!isEarly) held.delete(key);
    if (early) return fromPromise(early.answer);
    if (!isEarly) return forward(operation);

    const answer = toPromise(forward(operation));
    const forget = () => held.delete(key);
    held.set(key, { answer, sentAt: Date.now() });
    answer.then((result) => isWorthAskingAgain(result) && forget(), forget);
    return fromPromise(answer);
  });
}
