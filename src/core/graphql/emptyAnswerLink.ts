import { ApolloLink } from '@apollo/client';
import { REQUIRED_ROOTS } from '@/graphql/generated/listFields';

const lacksRoot = (data: object) =>
  Object.entries(data).some(([name, value]) => value === null && REQUIRED_ROOTS.has(name));

/** An answer with neither errors nor what its type promises is a failure, before the cache or a screen reads it. */
export const emptyAnswerLink = new ApolloLink((operation, forward) =>
  forward(operation).map((answer) => {
    if (answer.errors?.length || (answer.data && !lacksRoot(answer.data))) return answer;
    throw new Error(`The answer to ${operation.operationName} holds neither data nor errors`);
  }),
);
